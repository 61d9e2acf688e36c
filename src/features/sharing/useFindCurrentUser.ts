import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'

export const useFindCurrentUser = () => useFindCurrentUserQuery().data?.FindCurrentUser
