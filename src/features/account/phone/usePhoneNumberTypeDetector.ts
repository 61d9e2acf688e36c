import { useMember } from '@/core/records/useMember'

export type PhoneNumberType = 'LOGIN' | 'SETTING'

/** One page serves guests who log in by their number and members who look after it. */
export function usePhoneNumberTypeDetector({ route }: { route: { name: string } }) {
  const type: PhoneNumberType = route.name.includes('PhoneNumberSetting') ? 'SETTING' : 'LOGIN'
  const skip = type === 'LOGIN'
  const { user, loading } = useMember({ fetchPolicy: 'cache-and-network', skip })
  return skip ? { type, user: undefined, loading: false } : { type, user, loading }
}
