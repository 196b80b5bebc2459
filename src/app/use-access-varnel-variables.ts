import { setB2cInstance } from '@/api/sign-in/auth-slice'
import { readUserType } from '@/platform/user-type'
import { useAppDispatch } from '@/store/hooks'

export { iosKeyChainOptions } from '@/platform/user-type'

/** Customers of the previous app keep signing in with its configuration. */
export const useAccessVarnelVariables = () => {
  const dispatch = useAppDispatch()
  const dispatchB2cInstance = async () => {
    if (!readUserType) return
    const userType = await readUserType()
    dispatch(setB2cInstance(userType && userType !== 'guest' ? 'Varnel' : 'QDX'))
  }
  return { dispatchB2cInstance }
}
