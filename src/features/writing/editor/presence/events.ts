/** The events of the presence service. Each message is a JSON array [event, payload]. */
export const EVENT_TYPES = {
  ROOM_HAS_OWNER: 'room has owner',
  CURRENT_USER_CLAIM_ROOM: 'current user claim room',
  INCOMING_USER_CLAIM_ROOM: 'incoming user claim room',
  USER_JOIN_ROOM: 'user join room',
  ROOM_OWNER_LEAVE_ROOM: 'owner leave room',
  USER_LEAVE_ROOM: 'user leave room',
  CONFIRMATION_OVERRIDE_CURRENT_ROOM: 'confirmation override current room',
  APPROVAL_OVERRIDE_CURRENT_ROOM: 'approval override current room',
  USER_SWITCHING_PLATFORM: 'user open story from another platform',
  CONFIRMATION_CLEAR_CACHE_VIEWER: 'clear cache viewer succeed',
  REVIEW_IS_TAKEOVERED: 'review is takeovered',
  TAKEOVER_REVIEW_ROOM_SUCCESS: 'takeover review room success',
  TAKEOVER_REVIEW_ROOM_FAILED: 'takeover review room failed',
  STORY_HAS_BEEN_SET_FOR_SCHEDULED: 'story has been set for scheduled',
  STORY_HAS_BEEN_PUBLISHED: 'story has been published',
} as const

/** The messages to the presence service. Each is a JSON array [type, ...arguments]. */
export const EMIT_TYPES = {
  REQUEST_OVERRIDE_CURRENT_ROOM: 'request override current room',
  CONFIRM_OVERRIDE_CURRENT_ROOM: 'confirm override current room',
  TAKEOVER_CURRENT_ROOM: 'takeover current room',
  TAKEOVER_CURRENT_REVIEW_ROOM: 'takeover current review room',
  USER_INACTIVE_THE_APP: 'user inactive the app',
  USER_ACTIVE_THE_APP: 'user active the app',
  STORY_SET_FOR_SCHEDULED: 'story set for scheduled',
  STORY_SET_FOR_PUBLISH: 'story set for publish',
} as const

export type PresenceEvent = (typeof EVENT_TYPES)[keyof typeof EVENT_TYPES]

/** Each event has only some of these fields. */
export interface PresencePayload {
  storyId?: string
  socketId?: string
  userId?: string | number
  /** "ADMIN" for somebody from the newsroom. */
  userType?: string
  userIds?: Record<string, { userId: string; userName: string } | undefined>
}
