import { ApolloProvider } from '@apollo/client/react'
import { NavigationContainer } from '@react-navigation/native'
import { act, render, screen } from '@testing-library/react-native'
import type { StoryMini } from '@/core/data/types'
import { VideoCaption } from '@/features/media/pages/verticalVideo/VideoCaption'
import type { VerticalVideoItem } from '@/features/media/pages/verticalVideo/verticalVideoItem'
import { DraftCardFooterView } from '@/features/writing/my-content/DraftCardFooterView'
import { appState } from '@/platform/appState'
import { mockClient } from '@/testing/mockClient'

const savedAt = '2026-03-01T22:00:00+07:00'
const author = { name: 'Sari', path: '', profilePicture: '' }

const elements = {
  draft: <DraftCardFooterView draft={{ updatedAt: savedAt } as StoryMini} draftStatus="DRAFT" />,
  video: <VideoCaption item={{ author, date: savedAt, description: '' } as VerticalVideoItem} />,
}

test.each(['draft', 'video'] as const)(
  'the age of a %s is updated when the reader returns the next morning',
  name => {
    jest.useFakeTimers({ now: new Date('2026-03-01T22:05:00+07:00') })
    const onChange = jest.spyOn(appState, 'onChange')
    render(
      <ApolloProvider client={mockClient({}).client}>
        <NavigationContainer>{elements[name]}</NavigationContainer>
      </ApolloProvider>,
    )
    expect(screen.getByText(/5 menit/)).toBeOnTheScreen()

    jest.setSystemTime(new Date('2026-03-02T07:00:00+07:00'))
    act(() => {
      for (const [listener] of onChange.mock.calls) listener('active')
    })
    expect(screen.getByText(/9 jam/)).toBeOnTheScreen()
    jest.restoreAllMocks()
    jest.useRealTimers()
  },
)
