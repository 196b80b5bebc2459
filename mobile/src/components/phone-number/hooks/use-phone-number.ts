import { openDialler } from '../../../utilities/open-outside'

export const usePhoneNumber = ({ phoneNumber }: { phoneNumber: string }) => ({
  handleOnPress: () => openDialler(phoneNumber),
})
