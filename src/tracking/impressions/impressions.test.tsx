import { NavigationRouteContext } from '@react-navigation/native'
import { render } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Dispatcher, DispatcherProvider } from '../Dispatcher'
import { type TrackingPart, TrackingRoot } from '../layer'
import { composeNewsCardTrackingObject } from './composeNewsCardTrackingObject'
import { ScrollTracking, type ScrollTrackingProps } from './ScrollTracking'
import { ScrollTrackingProvider, useScrollTracking } from './ScrollTrackingProvider'
import { TrackElement, type TrackElementOptions, type TrackOnNavigate } from './TrackElement'

const route = { key: 'r', name: 'Home' }

function screenWith(content: ReactNode) {
  const dispatcher = new Dispatcher()
  const sent: TrackingPart[] = []
  const tree = (inner: ReactNode) => (
    <TrackingRoot send={event => sent.push(event)}>
      <DispatcherProvider value={dispatcher}>
        <NavigationRouteContext value={route}>{inner}</NavigationRouteContext>
      </DispatcherProvider>
    </TrackingRoot>
  )
  const screen = render(tree(content))
  return {
    sent,
    rerender: (inner: ReactNode) => screen.rerender(tree(inner)),
    /** Sends the signals of a row that scrolls into view, in steps of ten per cent. */
    reveal(index: number, upTo = 100) {
      for (let max = 10; max <= upTo; max += 10) {
        const signal = { index, min: max - 10, max }
        dispatcher.dispatchSimilar(`r-scroll-track-${index}-position`, signal)
      }
    },
  }
}

const item = (props: Partial<ScrollTrackingProps>) => <ScrollTracking id="s" index={1} {...props} />

test.each<[string, Partial<ScrollTrackingProps>, number, number]>([
  ['a row that is half in view', {}, 50, 1],
  ['a row that is less than half in view', {}, 40, 0],
  ['a row that is fully in view, sent once', {}, 100, 1],
  ['an object whose part of the row is in view', { itemPositionPercentage: 40 }, 40, 1],
  ['an object whose part of the row is not in view yet', { itemPositionPercentage: 40 }, 30, 0],
  ['another row', { index: 10 }, 100, 0],
  ['a row without an index', { index: undefined }, 100, 0],
])('the impression of %s', (_, props, upTo, count) => {
  const { sent, reveal } = screenWith(item(props))
  reveal(1, upTo)
  expect(sent).toHaveLength(count)
})

test('a recycled row sends an impression again, unless the history of its page has it', () => {
  const history = new Map()
  const { sent, reveal, rerender } = screenWith(item({ scrollTrackHistory: history }))
  reveal(1)
  rerender(item({ id: 'other', scrollTrackHistory: history }))
  reveal(1)
  rerender(item({ scrollTrackHistory: history }))
  reveal(1)
  expect(sent).toHaveLength(2)
  rerender(item({}))
  reveal(1)
  expect(sent).toHaveLength(3)
})

test('an impression that is sent on mount is not sent again when the list reports the row', () => {
  const { sent, reveal } = screenWith(item({ triggerTrackScrollOnMount: true }))
  reveal(1)
  expect(sent).toHaveLength(1)
})

const story = { id: '7', isShowOnWeb: true, isShowOnApp: true }

test.each<[TrackElementOptions, number]>([
  [{ cardIndex: 2, objectIndex: 5 }, 2],
  [{ cardIndex: 2, objectIndex: 5, triggerType: 'OBJECT_INDEX' }, 5],
  [{ objectIndex: 5 }, 5],
  [{ cardIndex: 2, parentObjectIndex: 4 }, 4],
  [{ cardIndex: 2, parentObjectIndex: 4, trackingKeyIndex: 7 }, 7],
])('a story card with %j sends its impression for row %i', (options, row) => {
  const { sent, reveal } = screenWith(
    <TrackElement story={story} {...options}>
      {() => null}
    </TrackElement>,
  )
  for (let index = 0; index < 10; index++) if (index !== row) reveal(index)
  expect(sent).toEqual([])
  reveal(row)
  expect(sent).toEqual([expect.objectContaining({ name: 'scroll_view_story', card: 'story_list' })])
})

test('an embedded card is tracked as body content without a card type', () => {
  let click: TrackOnNavigate = () => {}
  const { sent } = screenWith(
    <TrackElement story={story} cardIndex={0}>
      {({ trackOnNavigate }) => {
        click = trackOnNavigate
        return null
      }}
    </TrackElement>,
  )
  click('click_read_story', 'title')
  click('click_url')
  const [read, url] = sent
  expect(read.context).toMatchObject({ user_click: 'title', object_card_type: 'regular' })
  expect(url).toMatchObject({ card: 'body_content', context: { story_id: '7', card_position: 1 } })
  expect(url.context).not.toHaveProperty('object_card_type')
})

test('the tracking part of a card leaves out unknown fields', () => {
  const part = composeNewsCardTrackingObject({ story, objectIndex: 0, privatePost: false, tab: '' })
  expect(JSON.parse(JSON.stringify(part))).toEqual({
    card: 'story_list',
    context: {
      story_id: '7',
      paid_story: 'no',
      story_type: 'regular',
      card_name: 'regular_story',
      object_card_type: 'regular',
      object_position: 1,
      private_post: 'no',
    },
  })
})

let page: ReturnType<typeof useScrollTracking> = null

function ReadPage() {
  page = useScrollTracking()
  return null
}

test('a scrolled page sends each item once, when it comes into view', () => {
  const { sent } = screenWith(
    <ScrollTrackingProvider viewportHeight={800}>
      <ReadPage />
    </ScrollTrackingProvider>,
  )
  const trackData = { name: 'scroll_view_comment' }
  page?.registerItemLayout('below', { y: 900, height: 200, trackData })
  page?.registerItemLayout('huge', {
    y: -100,
    height: 5000,
    trackData: { name: 'scroll_view_media' },
  })
  page?.checkVisibility(100)
  expect(sent).toEqual([{ name: 'scroll_view_media' }])
  page?.checkVisibility(101)
  page?.checkVisibility(150)
  expect(sent).toEqual([{ name: 'scroll_view_media' }, trackData])
})
