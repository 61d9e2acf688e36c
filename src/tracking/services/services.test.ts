/*
 * Sends events through a `TrackingManager` with both real services, while the analytics platform
 * and the tracker behind them are mocked. The services keep what they sent last in module state
 * that `clearAllMocks` doesn't reset, so the second test starts with the values that the first one
 * left.
 */
import { analytics } from '@/platform/analytics'
import { trackerCache, trackerInstance } from '../trackerInstance'
import type { StampedEvent } from './BaseTrackingService'
import { FirebaseTrackingService } from './FirebaseTrackingService'
import { InternalTrackingService } from './InternalTrackingService'
import { TrackingManager } from './TrackingManager'

jest.mock('@/platform/analytics', () => ({
  analytics: { logEvent: jest.fn(), setUserId: jest.fn(), setUserProperties: jest.fn() },
}))
// The internal tracker always rejects, which also shows that its failure doesn't keep events from
// the external service.
jest.mock('../trackerInstance', () => ({
  trackerCache: { getItem: jest.fn(async () => 'session-1') },
  trackerInstance: { track: jest.fn(() => Promise.reject(new Error('not started'))) },
}))

const manager = new TrackingManager([new InternalTrackingService(), new FirebaseTrackingService()])
const event = (part: Partial<StampedEvent>): StampedEvent => ({
  name: 'page_view',
  timestamp: 1_700_000_000_123_000,
  ...part,
})
/**
 * `manager.track` returns no promise to await. A timer runs after the pending promise callbacks,
 * so by then the mocked calls are done.
 */
const settle = () => new Promise(resolve => setTimeout(resolve))

beforeEach(() => jest.clearAllMocks())

test('the external service gets only the allowed events and fields', async () => {
  // The context's `menu` wins over the page `home`, and the article id 9 over the story id 1.
  // `source` is dropped as null, `email` as a field that isn't listed.
  manager.track(
    event({
      page: 'home',
      card: 'header',
      articleId: '9',
      context: { page_type: 'menu', story_id: '1', source: null, email: 'a@b.test', tab: 'x' },
    }),
  )
  manager.track(event({ name: 'scroll_view_story' }))
  await settle()
  expect(trackerInstance.track).toHaveBeenCalledTimes(2)
  expect(jest.mocked(analytics.logEvent).mock.calls).toEqual([
    [
      'page_view',
      {
        page_type: 'menu',
        card_name: 'header',
        user_id: undefined,
        timestamp: '2023-11-14T22:13:20.123Z',
        story_id: '9',
        tab: 'x',
        app_lib: 'app',
      },
    ],
  ])
})

test('the external service gets the session and the identity only when they change', async () => {
  const userProperties = () =>
    jest.mocked(analytics.setUserProperties).mock.calls.map(([value]) => value)
  for (const session of ['session-2', 'session-2', 'session-3']) {
    jest.mocked(trackerCache.getItem).mockResolvedValueOnce(session)
    manager.track(event({}))
    await settle()
  }
  expect(userProperties()).toEqual([
    { custom_session_id: 'session-2' },
    { custom_session_id: 'session-3' },
  ])

  const reader = { userId: '7', userAliasId: 'alias', cookieId: 'cookie' }
  // The repeated reader adds no calls, and the last identity differs only in its user, so three
  // properties are followed by one.
  for (const identity of [reader, reader, { ...reader, userId: null }]) {
    manager.onIdentityChange(identity)
  }
  expect(userProperties().slice(2)).toEqual([
    { custom_user_id: '7' },
    { user_alias_id: 'alias' },
    { cookie_id: 'cookie' },
    { custom_user_id: null },
  ])
})
