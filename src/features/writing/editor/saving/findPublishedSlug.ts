import type { ApolloClient } from '@apollo/client'
import { lookUpContext } from '@/core/data/lookUpOutcome'
import type { Draft, FindStoryFeedByAuthorID } from '@/core/data/types'
import { publishedList } from '../../my-content/contentLists'

/**
 * Returns the slug of the published story, or the draft's slug if the story isn't found. The story's slug is made from
 * its last title, while the draft keeps its first slug, usually "untitled". Only the id is the same for both.
 */
export async function findPublishedSlug(
  client: ApolloClient,
  { id, slug, author }: Pick<Draft, 'id' | 'slug' | 'author'>,
) {
  const { query, variables } = publishedList(author?.id ?? '')
  const { data } = await client.query<FindStoryFeedByAuthorID>({
    query,
    variables,
    fetchPolicy: 'no-cache',
    context: lookUpContext,
  })
  return data?.FindStoryFeedByAuthorID?.edges?.find(story => story.id === id)?.slug ?? slug
}
