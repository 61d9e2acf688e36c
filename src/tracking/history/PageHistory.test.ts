import { crashlytics } from '@/platform/crashlytics'
import type { TrackingPart } from '../layer'
import { BaseTrackingService, type StampedEvent } from '../services/BaseTrackingService'
import { TrackingManager } from '../services/TrackingManager'
import { PageHistory } from './PageHistory'
import { RouteHistory } from './RouteHistory'

jest.mock('@/platform/crashlytics', () => ({
  crashlytics: { setAttributes: jest.fn(), log: jest.fn() },
}))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

class Recorder extends BaseTrackingService {
  events: StampedEvent[] = []

  override shouldTrack() {
    return true
  }

  override async track(event: StampedEvent) {
    this.events.push(event)
  }
}

type Screen = string | { name: string; params?: object }

/** Simulates a reader who navigates. The key of a screen's route is its name. */
function createReader() {
  const recorder = new Recorder()
  const onStay = jest.fn()
  const history = new PageHistory(
    new TrackingManager([recorder]),
    new RouteHistory(({ name, screen }) => `/${screen ?? name}`),
    { onRoutes() {}, onStay },
  )
  return {
    onStay,
    async go(screen: Screen, pageView?: TrackingPart) {
      const route = typeof screen === 'string' ? { name: screen } : screen
      // The new page mounts and sends its page view before the navigator reports its new state.
      if (pageView) history.setTrackEventHistory({ name: 'page_view', ...pageView })
      history.setRouteHistory({ index: 0, routes: [{ key: route.name, ...route }] })
      await settle()
    },
    async view(pageView: TrackingPart) {
      history.setTrackEventHistory({ name: 'page_view', ...pageView })
      await settle()
    },
    async event(event: TrackingPart, wait = 0) {
      history.dispatchTrackEvent(event)
      await settle(wait)
    },
    /** The events since the last call, each as a text of name, page, current path and previous path. */
    sent: () =>
      recorder.events
        .splice(0)
        .map(({ name, page, currentPath, prevPath = '' }) =>
          [name, page, currentPath, prevPath].join(' ').trim(),
        ),
    recorder,
    history,
  }
}

const settle = (wait = 0) => jest.advanceTimersByTimeAsync(wait)

test('page views and events carry the paths of their screens, also after going back', async () => {
  const reader = createReader()
  await reader.go('home', { page: 'home' })
  await reader.event({ name: 'click_menu', page: 'home' })
  await reader.go('story', { page: 'detail_story', articleId: '1' })
  await reader.event({ name: 'click_share', page: 'detail_story', articleId: '1' })
  expect(reader.sent()).toEqual([
    'page_view home /home',
    'click_menu home /home',
    'page_view detail_story /story /home',
    'click_share detail_story /story /home',
  ])
  await reader.go('home')
  expect(reader.sent()).toEqual(['page_view home /home /story'])
})

test('previous paths stay correct when the only screen is recorded again', async () => {
  const reader = createReader()
  await reader.go('home', { page: 'home' })
  await reader.go({ name: 'home', params: { scroll: 1 } })
  await reader.go('topic', { page: 'detail_topic' })
  await reader.go('story', { page: 'detail_story' })
  expect(reader.sent()).toEqual([
    'page_view home /home',
    'page_view detail_topic /topic /home',
    'page_view detail_story /story /topic',
  ])
})

test('a screen without a page view, or with a late one, does not shift the paths of others', async () => {
  const reader = createReader()
  await reader.go('home', { page: 'home' })
  await reader.go('story')
  await reader.go('home')
  await reader.go('story')
  await reader.go('topic')
  await reader.view({ page: 'detail_topic' })
  await reader.event({ name: 'click_follow', page: 'detail_topic' })
  await reader.go('story')
  await reader.view({ page: 'detail_story' })
  expect(reader.sent()).toEqual([
    'page_view home /home',
    'page_view home /home /story',
    'page_view detail_topic /topic /story',
    'click_follow detail_topic /topic /story',
    'page_view detail_story /story /topic',
  ])
})

test('a page that replaces another one at once does not get the page view of the replaced page', async () => {
  const reader = createReader()
  await reader.go('home', { page: 'home' })
  await reader.go('story', { page: 'detail_story' })
  reader.sent()
  const [back, on] = [reader.go('home'), reader.go('topic')]
  await Promise.all([back, on])
  await reader.event({ name: 'click_follow', routeKey: 'topic' }, 2200)
  expect(reader.sent()).toEqual(['click_follow  /topic /home'])
})

test('a page that is covered before it has rendered still gets its own paths', async () => {
  const reader = createReader()
  await reader.go('home')
  await reader.go('story')
  await reader.view({ page: 'home', routeKey: 'home' })
  await reader.view({ page: 'detail_story', routeKey: 'story' })
  expect(reader.sent()).toEqual(['page_view home /home', 'page_view detail_story /story /home'])
})

test('when a link starts the app, events of a page without a page view are sent for the home below', async () => {
  const reader = createReader()
  const routes = ['home', 'story'].map(name => ({ key: name, name }))
  reader.history.setRouteHistory({ index: 1, routes })
  await reader.event({ name: 'click_share' }, 2200)
  await reader.go('home', { page: 'home' })
  expect(reader.sent()).toEqual(['click_share home /home', 'page_view home /home /story'])
})

test('a new section replaces the page view of the previous section of the same page', async () => {
  const reader = createReader()
  await reader.go('home', { page: 'home' })
  await reader.go('search', { page: 'search_result', parent_page: 'search', context: { tab: 'a' } })
  await reader.view({ page: 'search_result', parent_page: 'search', context: { tab: 'b' } })
  await reader.event({
    name: 'click_topic',
    page: 'search_result',
    parent_page: 'search',
    context: { tab: 'b' },
  })
  expect(reader.sent()).toEqual([
    'page_view home /home',
    'page_view search_result /search /home',
    'page_view search_result /search /home',
    'click_topic search_result /search /home',
  ])
})

test('a new page view of a screen replaces its earlier one', async () => {
  const reader = createReader()
  const topic = { page: 'detail_topic', routeKey: 'topic' }
  await reader.go('home', { page: 'home', routeKey: 'home' })
  await reader.go('topic', { ...topic, context: { tab: 'a' } })
  await reader.view({ ...topic, context: { tab: 'b' } })
  expect(reader.recorder.events.map(({ context }) => context?.tab)).toEqual([undefined, 'a', 'b'])
})

test('an event waits for its page view, and is sent with the newest one if none comes', async () => {
  const reader = createReader()
  await reader.go('home', { page: 'home' })
  reader.sent()
  await reader.event({ name: 'click_share', page: 'detail_story' }, 1000)
  expect(reader.sent()).toEqual([])
  await reader.go('story', { page: 'detail_story', context: { source: 'x' } })
  await settle(101)
  expect(reader.sent()).toEqual([
    'page_view detail_story /story /home',
    'click_share detail_story /story /home',
  ])
  const warn = jest.spyOn(console, 'warn').mockImplementation()
  await reader.event({ name: 'click_vote', page: 'widget' })
  await reader.event({ name: 'login' }, 2099)
  expect(reader.sent()).toEqual([])
  await settle(2)
  expect(reader.sent()).toEqual([
    'click_vote widget /story /home',
    'login detail_story /story /home',
  ])
  expect(warn.mock.calls).toEqual([[expect.stringContaining('"click_vote"')]])
  warn.mockRestore()
})

test('the tap that closes a screen is sent with the page view of that screen', async () => {
  const reader = createReader()
  const story = { page: 'detail_story', articleId: '1', routeKey: 'story' }
  await reader.go('home', { page: 'home', routeKey: 'home' })
  await reader.go('story', { ...story, context: { source: 'x' } })
  reader.sent()
  reader.history.dispatchTrackEvent({ name: 'click_back', ...story })
  await reader.go('home')
  expect(reader.sent()).toEqual([
    'page_view home /home /story',
    'click_back detail_story /story /home',
  ])
  reader.history.dispatchTrackEvent({ name: 'pause_video', ...story })
  await settle()
  expect(reader.sent()).toEqual(['pause_video detail_story /story /home'])
  // A screen without a page view of its own.
  await reader.go('pictures')
  reader.history.dispatchTrackEvent({ name: 'click_close', page: 'popup', routeKey: 'pictures' })
  await reader.go('home')
  await settle(2200)
  expect(reader.sent()).toEqual([
    'page_view home /home /pictures',
    'click_close popup /pictures /home',
  ])
})

test('only a page that the reader stays on becomes the last page view', async () => {
  const reader = createReader()
  await reader.go('home', { page: 'home' })
  await settle(1499)
  await reader.go('story', { page: 'detail_story' })
  await settle(1500)
  expect(reader.onStay.mock.calls).toEqual([[expect.objectContaining({ page: 'detail_story' })]])
})

test('no service and no crash report gets the token of a mail link', async () => {
  const reader = createReader()
  const query = 'email=a@b.test&publisher-member-invitation-token=s3cret&x=1'
  await reader.go({ name: 'reset-password', params: { query } }, { page: 'reset_password' })
  await reader.event({
    name: 'click_url',
    page: 'reset_password',
    context: { url_link: '/a?token=s3cret' },
  })
  expect(reader.recorder.events[0].query).toBe(
    'email=a@b.test&publisher-member-invitation-token=&x=1',
  )
  const { log, setAttributes } = jest.mocked(crashlytics)
  const seen = JSON.stringify([reader.recorder.events, log.mock.calls, setAttributes.mock.calls])
  expect(seen).toContain('x=1')
  expect(seen).not.toContain('s3cret')
})
