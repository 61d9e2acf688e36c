export interface UserIdentity {
  cookieId: string
  /**
   * The id under which the server stores the reader's channels and history. A guest has a random one, and a login
   * replaces it by the user's own.
   */
  userAliasId: string
  userId?: string | null
}

/** The event's own fields, in the order that the tracking service expects. */
export interface EventPart {
  current_url?: string
  prev_url: string | null
  url_query_string: string | null
  initial_referrer: null
  page_type?: string
  event_type: string
  card_type: string
  event_context: Record<string, unknown>
}

export interface DeviceFacts {
  browser: { name: string | null; version: string | null }
  os: { name: string; version: string }
  device: {
    id: string
    model: string
    brand: string
    carrier: string
    screenWidth: string
    screenHeight: string
    userAgent?: string
  }
}

interface Sender {
  identity: UserIdentity
  sessionId: string
  libNamespace: string
  appVersion: string
}

/** Undefined fields are missing in the JSON, null fields are sent as null. */
export function composeEventRecord(
  event: EventPart,
  { identity, sessionId, libNamespace, appVersion }: Sender,
  { browser, os, device }: DeviceFacts,
  articleId?: string | null,
  timestamp?: number,
) {
  return {
    ...event,
    app_lib: libNamespace,
    lib_version: '0.2.0',
    user_alias_id: identity.userAliasId,
    user_id: identity.userId,
    session_id: sessionId,
    cookie_id: identity.cookieId,
    is_logged_in: Boolean(identity.userId),
    screen_height: device.screenHeight,
    screen_width: device.screenWidth,
    article_id: articleId ?? undefined,
    app_version: appVersion,
    browser: browser.name,
    os: os.name,
    os_version: os.version,
    device_brand: device.brand,
    device_model: device.model,
    device_carrier: device.carrier,
    timestamp,
    device_id: device.id || null,
    user_agent: device.userAgent || null,
  }
}

export type EventRecord = ReturnType<typeof composeEventRecord>

/** The subscription id of a phone without a push subscription. `fetchLinker` doesn't send a record with this id. */
export const NO_SUBSCRIPTION = '__APP_NULL__'

export function composeLinkerRecord(
  { identity, sessionId, libNamespace, appVersion }: Sender,
  { browser, os, device }: DeviceFacts,
  subscriptionId: string | null,
) {
  return {
    user_alias_id: identity.userAliasId,
    onesignal_id: subscriptionId || NO_SUBSCRIPTION,
    user_id: identity.userId,
    session_id: sessionId,
    app_lib: libNamespace,
    cookie_id: identity.cookieId,
    browser: browser.name,
    os: os.name,
    device: device.brand,
    app_version: appVersion,
  }
}

export type LinkerRecord = ReturnType<typeof composeLinkerRecord>
