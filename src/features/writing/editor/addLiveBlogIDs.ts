import type { ApolloClient } from '@apollo/client'
import type { GraphQLFormattedError } from 'graphql'
import { isUnauthenticated } from '@/core/data/client/refusals'
import type { DataError } from '@/core/data/errors'
import type {
  Draft,
  FindLiveBlogIDs,
  FindLiveBlogIDsVariables,
  StoryAddOn,
} from '@/core/data/types'
import FindLiveBlogIDsQuery from '../operations/FindLiveBlogIDsQuery'

/**
 * Returns the draft's add-ons, with the ids of its live blogs. A save sends only add-ons with an id, so without the ids
 * the story would lose its live blogs. They are fetched in a separate query: a server that doesn't know the field `id`
 * of a `LiveBlog` rejects the whole query, and the draft must open nevertheless.
 */
export async function addLiveBlogIDs(client: ApolloClient, { slug, storyAddOns }: Draft) {
  if (!storyAddOns?.some(isLiveBlog)) return storyAddOns
  const { data } = await client
    .query<FindLiveBlogIDs, FindLiveBlogIDsVariables>({
      query: FindLiveBlogIDsQuery.query,
      variables: { slug },
      fetchPolicy: 'no-cache',
      context: { singleFetch: true },
    })
    .catch((failure: DataError) => {
      // An error with a `path` comes from a resolver and may be temporary. An error without a `path` means that the
      // query is invalid for this server, unless the session has ended.
      const isPermanent = (error: GraphQLFormattedError) => !error.path && !isUnauthenticated(error)
      if (failure.graphQLErrors?.every(isPermanent)) return { data: undefined }
      throw failure
    })
  const addOnsWithIDs = data?.FindDraftBySlug?.storyAddOns ?? []
  return storyAddOns.map((addOn, index) => {
    const object = addOnsWithIDs[index]?.object
    return isLiveBlog(addOn) && object && 'id' in object ? { ...addOn, object } : addOn
  })
}

const isLiveBlog = ({ object }: StoryAddOn) => object?.__typename === 'LiveBlog'
