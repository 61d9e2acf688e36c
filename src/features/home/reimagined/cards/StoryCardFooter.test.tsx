import { ApolloProvider } from '@apollo/client/react'
import { fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactTestInstance } from 'react-test-renderer'
import type { QuickStory, StoryMini } from '@/core/data/types'
import { quickStoryFragment } from '@/core/records/quickStory'
import { storyMiniFragment } from '@/core/records/story'
import { completeRecord } from '@/testing/completeRecord'
import { mockClient } from '@/testing/mockClient'
import { StoryCardFooter, type StoryCardFooterProps } from './StoryCardFooter'
import { StoryCardFooterConfigs } from './StoryCardFooterConfigs'

const { DISABLE_COMMENT, DISABLE_LIKE, DISABLE_SHARE } = StoryCardFooterConfigs
const publisher = { slug: 'kabar' }
const allOff = { isDisableLike: true, isDisableShare: true, isDisableComment: true }
const story = (fields: object = {}) =>
  completeRecord<StoryMini>(storyMiniFragment, { id: 's', slug: 'a', publisher, ...fields })
const quickStory = (commentCount: number) =>
  completeRecord<QuickStory>(quickStoryFragment, {
    ...{ id: 'q', slug: 'b', publisher, ...allOff },
    statistic: { commentCount },
  })

function renderFooter(props: StoryCardFooterProps, total = 0) {
  const { client } = mockClient({
    findCurrentUser: { FindCurrentUser: null },
    CountReactionOnObject: { CountReactionOnObject: { total, details: [] } },
  })
  return render(
    <ApolloProvider client={client}>
      <StoryCardFooter {...props} />
    </ApolloProvider>,
  )
}

test.each<[string, StoryCardFooterProps, string[]]>([
  ['a story', { type: 'STORY', story: story() }, ['add-emoji', 'message-circle', 'whatsapp']],
  ['a story with all controls disabled', { type: 'STORY', story: story(allOff) }, []],
  [
    'a list that shows comments only',
    { type: 'STORY', story: story(), configs: new Set([DISABLE_LIKE, DISABLE_SHARE]) },
    ['message-circle'],
  ],
  [
    'a quick story in a list without comments',
    { type: 'QUICK_STORY', story: quickStory(0), configs: new Set([DISABLE_COMMENT]) },
    ['add-emoji', 'whatsapp'],
  ],
])('the footer has the right controls for %s', (_name, props, expected) => {
  const { queryAllByTestId, unmount } = renderFooter(props)
  const tags = ['add-emoji', 'message-circle', 'whatsapp']
  expect(tags.filter(tag => queryAllByTestId(tag).length > 0)).toEqual(expected)
  unmount()
})

test.each([
  [10, 9, '10 reaksi', '9 komentar'],
  [9, 12, '12 komentar', '9 reaksi'],
])(
  'of %d reactions and %d comments, "%s" is shown with its noun',
  async (total, comments, shown, hidden) => {
    renderFooter({ type: 'QUICK_STORY', story: quickStory(comments) }, total)
    expect(await screen.findByText(shown)).toBeTruthy()
    expect(screen.queryByText(hidden)).toBeNull()
  },
)

test('a count that was too long is shown with its noun when the card gets wider', async () => {
  renderFooter({ type: 'QUICK_STORY', story: quickStory(0) }, 308)
  const layOut = (element: ReactTestInstance, layout: object) =>
    fireEvent(element, 'layout', { nativeEvent: { layout } })
  const rowWidth = (width: number) => layOut(screen.getAllByTestId('whatsapp')[0], { width })
  rowWidth(0)
  layOut(await screen.findByText('308 reaksi'), { height: 80 })
  expect(screen.getByText('308')).toBeTruthy()
  rowWidth(372)
  expect(await screen.findByText('308 reaksi')).toBeTruthy()
})
