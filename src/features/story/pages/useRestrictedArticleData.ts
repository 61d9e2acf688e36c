import { useState } from 'react'
import { getString, setString } from '@/core/data/store'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { type AdultAnswer, decideRestriction, type RestrictionType } from './decideRestriction'

/** The classic interface asks the same question and keeps the answer in the same place. */
const ANSWER_KEY = 'I_AM_18+'

/**
 * Whether content for adults is closed to this reader, why, and how to answer the question that may
 * open it. There is no reason while the reader isn't known.
 */
export function useRestrictedArticleData({
  isRestricted,
}: {
  isRestricted: boolean
}): [boolean, RestrictionType | undefined, (answer: AdultAnswer) => Promise<void>] {
  const { data, loading, error } = useFindCurrentUserQuery({ notifyOnNetworkStatusChange: true })
  const [answer, setAnswer] = useState(() => getString(ANSWER_KEY))
  const findType = () => {
    if (loading && !data) return undefined
    // A member whose record can't be read is no guest.
    if (error && !data && getString('access_token')) return 'READER_UNREADABLE'
    return decideRestriction(data?.FindCurrentUser, answer)
  }
  const type = findType()

  const confirm = async (given: AdultAnswer) => {
    setString(ANSWER_KEY, given)
    setAnswer(given)
  }
  return [isRestricted && type !== 'ALLOWED_CONTENT', type, confirm]
}
