import { useState } from 'react'
import { getString, setString } from '@/core/data/store'
import { useFindCurrentUserQuery } from '@/core/records/FindCurrentUserQuery'
import { type AdultAnswer, decideRestriction, type RestrictionType } from './decideRestriction'

/** Both interfaces store the reader's reply under this key, so that the question is shown only once. */
const ANSWER_KEY = 'I_AM_18+'

/**
 * The option `isRestricted` says whether the story is for adults. Returns whether it is withheld from this reader, the
 * reason, and a function that stores their answer to the question about their age. The reason is undefined while the
 * reader's record is loading.
 */
export function useRestrictedArticleData({
  isRestricted,
}: {
  isRestricted: boolean
}): [boolean, RestrictionType | undefined, (answer: AdultAnswer) => Promise<void>] {
  const { data, loading, error } = useFindCurrentUserQuery({ notifyOnNetworkStatusChange: true })
  const [answer, setAnswer] = useState(() => getString(ANSWER_KEY))
  const getRestrictionType = () => {
    if (loading && !data) return undefined
    // The reader is logged in, but their record failed to load. They aren't a guest.
    if (error && !data && getString('access_token')) return 'READER_UNREADABLE'
    return decideRestriction(data?.FindCurrentUser, answer)
  }
  const restrictionType = getRestrictionType()

  const storeAnswer = async (newAnswer: AdultAnswer) => {
    setString(ANSWER_KEY, newAnswer)
    setAnswer(newAnswer)
  }
  return [isRestricted && restrictionType !== 'ALLOWED_CONTENT', restrictionType, storeAnswer]
}
