import { type ApolloLink, CombinedGraphQLErrors } from '@apollo/client'
import type { GraphQLFormattedError } from 'graphql'
import { isNotFound } from '../errors'

/** Fields that mostly find nothing. The operation that asks for one bears its name. */
const mostlyEmpty = [
  'FindPinCommentByStoryID',
  'FindCurrentUserReactionOnObject',
  'FindPollingSectionWidgetByChannelID',
  'FindPollingSectionWidgetOnHomepage',
  'FindActiveCTACard',
  'FindCurrentUserCampaignScore',
  'FindLatestStoryPublicationSubmissionByDraftStoryID',
  'CheckStoryDraftByID',
]

/**
 * What such a lookup answers when the server calls nothing an error. As an error it would never be
 * cached, and be asked for again and again.
 */
export function answerOfNothing(
  { operationName = '' }: Pick<ApolloLink.Operation, 'operationName'>,
  errors: readonly GraphQLFormattedError[],
): ApolloLink.Result | undefined {
  const field = mostlyEmpty.find(name => name.toLowerCase() === operationName.toLowerCase())
  if (!field || !isNotFound(new CombinedGraphQLErrors({ errors }))) return undefined
  return { data: { [field]: null } }
}
