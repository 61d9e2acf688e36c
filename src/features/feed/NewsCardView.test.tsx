import { NavigationContext, NavigationRouteContext } from '@react-navigation/native'
import { fireEvent, render, screen } from '@testing-library/react-native'
import type { CardDraft, CardStory } from '@/core/records/cardRecords'
import { type TrackingPart, TrackingRoot } from '@/tracking/layer'
import { NewsCardView, type NewsCardViewProps } from './NewsCardView'

const navigation = { dispatch: jest.fn() }
const sent: TrackingPart[] = []
beforeEach(() => sent.splice(0))

const renderCard = (props: NewsCardViewProps) =>
  render(
    <TrackingRoot send={event => sent.push(event)}>
      <NavigationContext value={navigation as never}>
        <NavigationRouteContext value={{ key: 'r', name: 'Home' }}>
          <NewsCardView qaTag="kartu" {...props} />
        </NavigationRouteContext>
      </NavigationContext>
    </TrackingRoot>,
  )

const pictures = (count: number) =>
  Array.from({ length: count }, (_, n) => ({
    media: { externalURL: `https://a.example/${n}.jpg` },
  }))

const story = (count = 0) =>
  ({
    __typename: 'Story',
    id: '7',
    slug: 'banjir-7',
    title: 'Banjir',
    publishedAt: '2024-01-05T03:00:00Z',
    author: { name: 'Dewi', username: 'dewi' },
    storyAddOns: [{ object: { __typename: 'Gallery', galleryMedias: pictures(count) } }],
  }) as unknown as CardStory

const draft = (more: object = {}) =>
  ({ __typename: 'Draft', id: '8', slug: 'd', title: 'Konsep', ...more }) as unknown as CardDraft

test.each<[string, NewsCardViewProps, object]>([
  ['a story', { story: story() }, { name: 'click_read_story', context: { user_click: 'content' } }],
  [
    'a draft',
    { story: draft() },
    { name: 'click_story_draft', context: { user_click: 'content' } },
  ],
  [
    'an embedded story',
    { story: story(), config: new Set(['EMBED']) },
    { name: 'click_url', card: 'body_content' },
  ],
])('a press on %s calls `onNavigate`, and then sends the event', (_, props, event) => {
  renderCard({ ...props, onNavigate: () => sent.push({ name: 'caller' }) })
  fireEvent.press(screen.getByTestId('kartu-title'))
  expect(sent).toMatchObject([{ name: 'caller' }, event])
})

test.each([
  ['BIG', 3, false],
  ['BIG', 4, true],
  ['REGULAR', 4, false],
])(
  'a %s card of a story with %i pictures shows only one of them if `disableAddons` is %s',
  (variant, count, disableAddons) => {
    renderCard({ story: story(count), variant, disableAddons })
    expect(screen.queryByText('2+')).toBeNull()
  },
)

test('a gallery opens at the picture that was pressed', () => {
  renderCard({ story: story(4), variant: 'BIG' })
  fireEvent.press(screen.getByText('2+'))
  const { payload } = navigation.dispatch.mock.lastCall[0]
  expect(payload).toEqual({
    name: 'DetailStoryImages',
    params: {
      author: 'dewi',
      slug: 'banjir-7',
      imageIndex: 2,
      images: pictures(4).map(({ media }) => media),
    },
  })
  expect(sent).toEqual([])
})

test('only a scheduled draft shows when it will be published', () => {
  const scheduledDraft = { schedule: { scheduledFor: '2024-01-05T03:00:00Z' } }
  renderCard({ story: draft({ scheduledDraft }) })
  expect(screen.getByText(/^Dijadwalkan tayang pada 5 Januari 2024 10:00 WIB\./)).toBeTruthy()
  screen.unmount()
  renderCard({ story: draft() })
  expect(screen.queryByText(/^Dijadwalkan/)).toBeNull()
})
