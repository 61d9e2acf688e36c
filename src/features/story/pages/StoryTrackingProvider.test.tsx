import { ApolloProvider } from '@apollo/client/react'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { mockClient } from '@/testing/mockClient'
import { type TrackingPart, TrackingRoot, useTracking } from '@/tracking/layer'
import StoryTrackingProvider from './StoryTrackingProvider'

function Content() {
  const { trackEvent } = useTracking()
  return <Text onPress={() => trackEvent({ name: 'click' })}>isi</Text>
}

test('a story’s page sends one page view, and its events have the story’s id', async () => {
  const sent: TrackingPart[] = []
  const { client } = mockClient({
    findStoryBySlug: {
      FindStoryBySlug: {
        id: 's1',
        slug: 'banjir',
        channel: { id: 'k1', name: 'News' },
        topics: [
          { id: 't1', name: 'Politik' },
          { id: 't2', name: 'Ekonomi' },
        ],
      },
    },
  })
  const page = (
    <ApolloProvider client={client}>
      <TrackingRoot send={event => sent.push(event)}>
        <StoryTrackingProvider slug="banjir">
          <Content />
        </StoryTrackingProvider>
      </TrackingRoot>
    </ApolloProvider>
  )
  const { rerender } = render(page)
  expect(screen.queryByText('isi')).toBeNull()
  const content = await screen.findByText('isi')
  rerender(page)
  await act(async () => {})
  fireEvent.press(content)
  const story = {
    paid_story: 'no',
    source: 's1',
    story_id: 's1',
    story_type: 'regular',
    channel_name: 'news',
    topic_name: '"Politik","Ekonomi"',
  }
  expect(sent).toEqual([
    { articleId: 's1', context: { ...story, schema_type: 'non_schema' } },
    { name: 'click', articleId: 's1', context: story },
  ])
})
