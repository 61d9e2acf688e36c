import { useMember } from '@/core/records/useMember'

export type PhoneNumberType = 'LOGIN' | 'SETTING'

/** The same pages serve guests, who log in with their phone number, and users, who change theirs in the settings. */
export function usePhoneNumberTypeDetector({ route }: { route: { name: string } }) {
  const type: PhoneNumberType = route.name.includes('PhoneNumberSetting') ? 'SETTING' : 'LOGIN'
  const skip = type === 'LOGIN'
  const { user, loading } = useMember({ fetchPolicy: 'cache-and-network', skip })
  return skip ? { type, user: undefined, loading: false } : { type, user, loading }
}
