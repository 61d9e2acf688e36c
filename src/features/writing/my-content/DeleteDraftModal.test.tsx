import { ApolloProvider } from '@apollo/client/react'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import FindCurrentUserQuery from '@/core/records/FindCurrentUserQuery'
import { mockClient } from '@/testing/mockClient'
import { createEditorStore } from '../editor/stores/createEditorStore'
import { StoryEditorContext } from '../editor/stores/StoryEditorContext'
import FindCurrentUserContentStatisticQuery from '../operations/FindCurrentUserContentStatisticQuery'
import { DeleteDraftModal } from './DeleteDraftModal'

test('two quick taps on "Ya" lower the number of drafts once', async () => {
  const draft = { __typename: 'Draft', id: '7' } as const
  const { client } = mockClient({
    findCurrentUser: { FindCurrentUser: { __typename: 'User', id: 'u1' } },
    findCurrentUserContentStatistic: {
      draft: { __typename: 'DraftCursor', cursorInfo: { __typename: 'CursorInfo', count: 5 } },
    },
    deleteDraftStoryByIDMutation: { DeleteDraftStoryByID: draft },
  })
  const counts = { query: FindCurrentUserContentStatisticQuery.query, variables: { userID: 'u1' } }
  await client.query({ query: FindCurrentUserQuery.query })
  await client.query(counts)
  const onClose = jest.fn()
  render(
    <ApolloProvider client={client}>
      <StoryEditorContext value={createEditorStore()}>
        <DeleteDraftModal story={draft as never} onClose={onClose} />
      </StoryEditorContext>
    </ApolloProvider>,
  )
  const yes = await screen.findByText('Ya')
  await act(async () => {
    fireEvent.press(yes)
    fireEvent.press(yes)
  })
  expect(onClose).toHaveBeenCalled()
  expect(client.readQuery(counts)).toMatchObject({ draft: { cursorInfo: { count: 4 } } })
})
