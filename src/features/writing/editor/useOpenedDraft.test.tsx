import { ApolloProvider } from '@apollo/client/react'
import { renderHook, waitFor } from '@testing-library/react-native'
import { answeringClient } from '@/testing/answeringClient'
import { useOpenedDraft } from './useOpenedDraft'

jest.mock('@/navigation/routes', () => ({
  useRouteParams: () => ({ slug: 'peron-7' }),
  useStackNavigation: () => ({}),
}))

const planned = (...ids: string[]) => ({
  FindAllCurrentUserDraftStoriesV2: { edges: ids.map(id => ({ id })) },
})

test.each([
  ['that the newsroom has scheduled', planned('6', '7'), true],
  ['beside a scheduled one', planned('6'), false],
  ['whose schedule can’t be had', new Error('down'), false],
])('a draft %s, without a submission', async (_name, answer, isScheduled) => {
  const { client } = answeringClient({
    findDraftBySlug: { FindDraftBySlug: { id: '7', slug: 'peron-7' } },
    checkStoryDraftByID: { CheckStoryDraftByID: 'DRAFT' },
    findLatestStoryPublicationSubmissionByDraftStoryID: {
      FindLatestStoryPublicationSubmissionByDraftStoryID: null,
    },
    findAllCurrentUserScheduledDraftStoriesV2: answer,
  })
  const { result } = renderHook(() => useOpenedDraft('1'), {
    wrapper: ({ children }) => <ApolloProvider client={client}>{children}</ApolloProvider>,
  })
  await waitFor(() =>
    expect(result.current[0]).toMatchObject({ found: { draft: { id: '7' }, isScheduled } }),
  )
})
