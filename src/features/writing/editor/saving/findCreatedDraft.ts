import type { ApolloClient } from '@apollo/client'
import { lookUpContext, lookUpOutcome } from '@/core/data/lookUpOutcome'
import type {
  CreateDraftStoryV2Variables,
  FindAllCurrentUserDraftStoriesV2,
  FindDraftByID,
  FindDraftByIDVariables,
} from '@/core/data/types'
import { draftList } from '../../my-content/contentLists'
import FindDraftByIDQuery from '../../operations/FindDraftByIDQuery'
import { fingerprintOfDraft, fingerprintOfInput, hasSameText } from './compareTexts'

/** Finds a draft with exactly this text. An earlier attempt may have created it although its response was lost. */
export const findCreatedDraft = (
  client: ApolloClient,
  input: CreateDraftStoryV2Variables['draft'],
) =>
  lookUpOutcome(async () => {
    const request = { fetchPolicy: 'no-cache', context: lookUpContext } as const
    const { data } = await client.query<FindAllCurrentUserDraftStoriesV2>({
      ...request,
      query: draftList.query,
      variables: draftList.variables,
    })
    const candidates = data?.FindAllCurrentUserDraftStoriesV2?.edges?.filter(
      ({ title, leadText }) => title === input.title && (leadText ?? '') === (input.leadText ?? ''),
    )
    // The list contains the drafts without their text, so each candidate is fetched with its text.
    const drafts = await Promise.all(
      (candidates ?? []).map(({ id }) =>
        client.query<FindDraftByID, FindDraftByIDVariables>({
          ...request,
          query: FindDraftByIDQuery.query,
          variables: { id },
        }),
      ),
    )
    return drafts
      .map(result => result.data?.FindDraftByID)
      .find(draft => draft && hasSameText(fingerprintOfDraft(draft), fingerprintOfInput(input)))
  })
