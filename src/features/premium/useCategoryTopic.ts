import { isNotFound } from '@/core/data/errors'
import { useFindTopicBySlugQuery } from '@/core/records/FindTopicBySlugQuery'

const options = { context: { persistedQuery: true }, notifyOnNetworkStatusChange: true }

/**
 * Fetches the topic of a category's page. In the default interface `address` is the topic's slug, in the classic one
 * its slug, a hyphen and its id. Both interfaces open both kinds of links. A slug can also end with a number, so the id
 * of the fetched topic decides which kind it is. No query is sent for an empty address.
 */
export function useCategoryTopic(address: string) {
  const [, slug = '', id] = /^(?:(.+)-)?(\d+)$/.exec(address) ?? []
  const byBoth = useFindTopicBySlugQuery({ ...options, variables: { slug }, skip: !slug })
  const found = byBoth.data?.FindTopicBySlug
  const isSlugAlone = !id || isNotFound(byBoth.error) || (found != null && found.id !== id)
  const bySlug = useFindTopicBySlugQuery({
    ...options,
    variables: { slug: address },
    skip: !address || !isSlugAlone,
  })
  const lookup = isSlugAlone ? bySlug : byBoth
  const topic = lookup.data?.FindTopicBySlug
  return {
    ...lookup,
    topic,
    /** If the address contains the id, this is set before the topic has loaded. */
    topicID: isSlugAlone ? topic?.id : id,
  }
}
