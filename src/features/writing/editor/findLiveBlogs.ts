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
 * A save names the draft's add-ons by id and drops the others. Not every server tells that of a live
 * blog, and those that don't refuse the whole request, which must not keep the writer from the draft.
 */
export async function findLiveBlogs(client: ApolloClient, { slug, storyAddOns }: Draft) {
  if (!storyAddOns?.some(isLiveBlog)) return storyAddOns
  const { data } = await client
    .query<FindLiveBlogIDs, FindLiveBlogIDsVariables>({
      query: FindLiveBlogIDsQuery.query,
      variables: { slug },
      fetchPolicy: 'no-cache',
      context: { singleFetch: true },
    })
    .catch((failure: DataError) => {
      // Errors from carrying the request out name their place in the answer. They may pass, and so may
      // the end of a session.
      const isLasting = (error: GraphQLFormattedError) => !error.path && !isUnauthenticated(error)
      if (failure.graphQLErrors?.every(isLasting)) return { data: undefined }
      throw failure
    })
  const found = data?.FindDraftBySlug?.storyAddOns ?? []
  return storyAddOns.map((addOn, index) => {
    const object = found[index]?.object
    return isLiveBlog(addOn) && object && 'id' in object ? { ...addOn, object } : addOn
  })
}

const isLiveBlog = ({ object }: StoryAddOn) => object?.__typename === 'LiveBlog'
