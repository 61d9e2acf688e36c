/*
 * Reports a fixed list of events to the analytics platform, along with the session and identity of
 * the reader. `TrackingManager` calls `track` only for events in `allowedEvents`, and
 * `onIdentityChange` separately. Both compare what they get with `lastSent`, which lives in the
 * module and so is shared by all instances, and set a user property only when its value differs.
 * Context fields pass through `sanitizeValue` before they are logged.
 */
import { analytics } from '@/platform/analytics'
import { EventTypes } from '../constants'
import { convertMilisecondTimeIntoDate } from '../timestamps'
import { trackerCache } from '../trackerInstance'
import type { UserIdentity } from '../trackerRecords'
import { BaseTrackingService, type StampedEvent } from './BaseTrackingService'

const allowedEvents = [
  EventTypes.PAGE_VIEW,
  EventTypes.CLICK_BREAKING_NEWS,
  EventTypes.CLICK_BREAKING_NEWS_CATALOGUE,
  EventTypes.CLICK_PLAY_VIDEO,
  EventTypes.CLICK_CLOSE,
  EventTypes.CLICK_NEWEST,
  EventTypes.CLICK_COMMENT,
  EventTypes.CLICK_COLLECTION,
  EventTypes.CLICK_COLLECTION_CATALOGUE,
  EventTypes.CLICK_HOME,
  EventTypes.CLICK_NOTIFICATION,
  EventTypes.CLICK_MENU,
  EventTypes.CLICK_CHANNEL,
  EventTypes.CLICK_BACK,
  EventTypes.CLICK_BACK_TO_STORY,
  EventTypes.CLICK_BANNER,
  EventTypes.CLICK_READ_STORY,
  EventTypes.CLICK_READ_COMMENT,
  EventTypes.CLICK_LIKE_COMMENT,
  EventTypes.CLICK_LIKE_STORY,
  EventTypes.CLICK_LOGIN,
  EventTypes.CLICK_LOGIN_BY,
  EventTypes.CLICK_LOGO,
  EventTypes.CLICK_LOGOUT,
  EventTypes.CLICK_MENTION,
  EventTypes.CLICK_PROMOTED_LINK,
  EventTypes.CLICK_CATEGORY,
  EventTypes.CLICK_SEARCH,
  EventTypes.CLICK_VIDEO_STORY,
  EventTypes.CLICK_SUBMIT_EMAIL,
  EventTypes.CLICK_SHOW_SHARE,
  EventTypes.CLICK_REGISTER,
  EventTypes.LOGIN,
  EventTypes.REGISTER,
  EventTypes.VIDEO_VIEW,
  EventTypes.REPEAT_VIDEO,
  EventTypes.CLICK_COPY_TO_CLIPBOARD,
  EventTypes.CLICK_MORE_SHARE_OPTIONS,
  EventTypes.CLICK_SHARE,
]

/** The only fields of `context` that are sent to this external service. */
const allowedFields = [
  'page_type',
  'tab',
  'menu_name',
  'object_position',
  'additional_info',
  'user_id',
  'timestamp',
  'story_type',
  'video',
  'story_id',
  'source',
  'article_id',
  'profile_type',
  'profile_id',
  'paid_story',
  'card_type',
  'card_name',
  'url_link',
  'widget_name',
  'card_position',
  'product_type',
  'video_story_id',
  'video_id',
  'duration',
  'like_count',
  'comment_count',
  'keyword',
  'medium',
  'video_time',
  'channel_name',
  'topic_name',
]

/** The values that were sent last, so that only changes are sent. */
const lastSent: { session: string; user: string | null; alias: string; cookie: string } = {
  session: '',
  user: null,
  alias: '',
  cookie: '',
}

export class FirebaseTrackingService extends BaseTrackingService {
  constructor() {
    super({ allowedEvents })
  }

  override async track(event: StampedEvent) {
    // The session comes from the tracker's cache and is set before the event is logged. Comparing
    // and storing happen without an `await` between them, so concurrent events don't send the same
    // session twice.
    const sessionId = await trackerCache.getItem('web_tracker_sessionId')
    if (sessionId && sessionId !== lastSent.session) {
      lastSent.session = sessionId
      analytics.setUserProperties({ custom_session_id: sessionId })
    }
    // The order of the spreads decides which value wins: a `page_type` in the context replaces
    // `event.page`, `articleId` replaces a `story_id` from the context, and nothing can replace
    // `app_lib`. An empty or missing `articleId` leaves the context's `story_id` in place.
    analytics.logEvent(event.name, {
      page_type: event.page,
      card_name: event.card,
      user_id: event.user_id,
      timestamp: convertMilisecondTimeIntoDate(event.timestamp).toISOString(),
      ...this.sanitizeValue(event.context ?? {}),
      ...(event.articleId && { story_id: event.articleId }),
      app_lib: 'app',
    })
  }

  override onIdentityChange({ userId, userAliasId, cookieId }: UserIdentity) {
    // An undefined or empty id becomes null, the initial value in `lastSent`, so a guest at the
    // start causes no call, while a logout after a login clears the id.
    const user = userId || null
    if (user !== lastSent.user) {
      lastSent.user = user
      analytics.setUserId(user)
      analytics.setUserProperties({ custom_user_id: user })
    }
    if (userAliasId !== lastSent.alias) {
      lastSent.alias = userAliasId
      analytics.setUserProperties({ user_alias_id: userAliasId })
    }
    if (cookieId !== lastSent.cookie) {
      lastSent.cookie = cookieId
      analytics.setUserProperties({ cookie_id: cookieId })
    }
  }

  /**
   * Keeps 0, false and empty strings, and drops only null, undefined and unlisted names: `{ tab:
   * 'x', source: null, email: 'a' }` becomes `{ tab: 'x' }`.
   */
  sanitizeValue(context: Record<string, unknown>) {
    return Object.fromEntries(
      Object.entries(context).filter(
        ([name, value]) => allowedFields.includes(name) && value != null,
      ),
    )
  }
}
