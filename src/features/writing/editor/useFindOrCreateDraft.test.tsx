import { ApolloProvider } from '@apollo/client/react'
import { renderHook, waitFor } from '@testing-library/react-native'
import { mockClient } from '@/testing/mockClient'
import { useFindOrCreateDraft } from './useFindOrCreateDraft'

jest.mock('@/navigation/routes', () => ({
  useRouteParams: () => ({ slug: 'peron-7' }),
  useStackNavigation: () => ({}),
}))

const scheduledDrafts = (...ids: string[]) => ({
  FindAllCurrentUserDraftStoriesV2: { edges: ids.map(id => ({ id })) },
})

test.each([
  ['is in the list of scheduled drafts', true, scheduledDrafts('6', '7')],
  ['isn’t in the list of scheduled drafts', false, scheduledDrafts('6')],
  ['can’t be looked up because the list of scheduled drafts fails', false, new Error('down')],
])('a draft without a submission that %s has `isScheduled` %s', async (...row) => {
  const [, isScheduled, response] = row
  const { client } = mockClient({
    findDraftBySlug: { FindDraftBySlug: { id: '7', slug: 'peron-7' } },
    checkStoryDraftByID: { CheckStoryDraftByID: 'DRAFT' },
    findLatestStoryPublicationSubmissionByDraftStoryID: {
      FindLatestStoryPublicationSubmissionByDraftStoryID: null,
    },
    findAllCurrentUserScheduledDraftStoriesV2: response,
  })
  const { result } = renderHook(() => useFindOrCreateDraft('1'), {
    wrapper: ({ children }) => <ApolloProvider client={client}>{children}</ApolloProvider>,
  })
  await waitFor(() =>
    expect(result.current[0]).toMatchObject({ data: { draft: { id: '7' }, isScheduled } }),
  )
})
