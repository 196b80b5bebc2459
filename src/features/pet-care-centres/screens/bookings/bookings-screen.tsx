import { Bookings } from '../../components/bookings/bookings'

export const BookingsScreen = () => <Bookings scrollViewTestID="bookings-screen" />
