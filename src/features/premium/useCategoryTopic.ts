import { isNotFound } from '@/core/data/errors'
import { useFindTopicBySlugQuery } from '@/core/records/FindTopicBySlugQuery'

const options = { context: { persistedQuery: true }, notifyOnNetworkStatusChange: true }

/**
 * The topic that a category's address names: by its slug in the default interface, by slug, hyphen and
 * id in the classic one. Each opens the other's links. A slug can end in a number too, so the topic
 * itself has to say whether that is its id. Without an address nothing is asked.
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
    /** Known before the topic where the address has it. */
    topicID: isSlugAlone ? topic?.id : id,
  }
}
