import { Bookings } from '@/features/pet-care-centres/components/bookings/bookings'

export const BookingsScreen = () => <Bookings scrollViewTestID="bookings-screen" />
