import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'

export type PhoneNumberType = 'LOGIN' | 'SETTING'

/** One page serves guests who log in by their number and members who look after it. */
export function usePhoneNumberTypeDetector({ route }: { route: { name: string } }) {
  const type: PhoneNumberType = route.name.includes('PhoneNumberSetting') ? 'SETTING' : 'LOGIN'
  const skip = type === 'LOGIN'
  const { data, loading } = useFindCurrentUserQuery({ fetchPolicy: 'cache-and-network', skip })
  return skip
    ? { type, user: undefined, loading: false }
    : { type, user: data?.FindCurrentUser, loading }
}
