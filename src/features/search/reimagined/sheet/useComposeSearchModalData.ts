/*
 * Gathers what the search sheet can link to and hands it to `composeSearchModalData`, which
 * chooses by the host screen. Results that haven't arrived go in as undefined, so the sheet can be
 * composed at once and again when data comes.
 */
import { useState } from 'react'
import { useFindAllChannelsQuery } from '@/features/account/operations/FindAllChannelsQuery'
import { useFindPromotedTopicsQuery } from '@/features/home/operations/FindPromotedTopicsQuery'
import { useRunningNews } from '@/features/running-news/useRunningNews'
import { getTimePastByHours } from '@/shell/sharedUtils/getTimePastByHours'
import { useFindChannelsOrderByUserAliasIDQuery } from '../../operations/FindChannelsOrderByUserAliasIDQuery'
import type { SearchHost } from '../floating/types'
import { composeSearchModalData } from './composeSearchModalData'

export function useComposeSearchModalData(host: SearchHost) {
  const isForYou = host.name === 'ForYou'
  // Fixed at the first render. A new time at each render would change the query's variables and so
  // start another request.
  const [yesterday] = useState(() => getTimePastByHours(24).toISOString())
  // On `ForYou` the channels come from the reader's own order and promoted topics aren't shown, so
  // this query and the one for topics are skipped.
  const channels = useFindAllChannelsQuery({ skip: isForYou })
  const ordered = useFindChannelsOrderByUserAliasIDQuery()
  const { collection } = useRunningNews()
  const topics = useFindPromotedTopicsQuery({
    variables: { page: 1, size: 3, filter: { lastContentPublishedAfter: yesterday } },
    skip: isForYou,
  })
  return composeSearchModalData(host, {
    channels: channels.data?.FindAllChannels,
    orderedChannels: ordered.data?.FindChannelsOrderByUserAliasID,
    runningNews: collection,
    promotedTopics: topics.data?.FindPromotedTopics,
  })
}
