import type { AppStateName } from '@/platform/appState'
import { settings } from '@/settings'
import { EMIT_TYPES, type PresenceEvent, type PresencePayload } from './events'
import { RobustWebSocket } from './RobustWebSocket'

interface Member {
  userId: string
  storyId: string
  userName: string
}

interface Listeners {
  onEvent: (event: PresenceEvent, data: PresencePayload) => void
  /** Called for each message, also an invalid one, before `onEvent`. */
  onConnected: () => void
  onFailedToConnect: () => void
}

/**
 * This editor's connection to the presence service. All editors that have the same draft open share a room, and only
 * its owner may change the draft.
 */
export class EditorStatusBroadcasterClient {
  private readonly socket: RobustWebSocket

  constructor({ userId, storyId, userName }: Member, listeners: Listeners) {
    const base = settings.PUBLIC_SOCKET_TED_SERVER_HOST.replace('http', 'ws')
    const receive = (data: unknown) => {
      listeners.onConnected()
      const frame = readFrame(data)
      if (frame) listeners.onEvent(...frame)
    }
    this.socket = new RobustWebSocket(
      `${base}?${new URLSearchParams({ userId, storyId, userName })}`,
      receive,
      { onLost: listeners.onFailedToConnect },
    )
  }

  approveOverrideCurrentRoom(storyId: string, userId: string) {
    this.send(EMIT_TYPES.CONFIRM_OVERRIDE_CURRENT_ROOM, storyId, userId, true)
  }

  rejectOverrideCurrentRoom(storyId: string, userId: string) {
    this.send(EMIT_TYPES.CONFIRM_OVERRIDE_CURRENT_ROOM, storyId, userId, false)
  }

  onAppStateChange(state: AppStateName) {
    const { USER_ACTIVE_THE_APP, USER_INACTIVE_THE_APP } = EMIT_TYPES
    this.send(state === 'active' ? USER_ACTIVE_THE_APP : USER_INACTIVE_THE_APP, state)
  }

  /** Closes the connection for good: there are no more events, and no attempts to reconnect. */
  leaveRoom() {
    this.socket.close()
  }

  private send(...frame: unknown[]) {
    this.socket.send(JSON.stringify(frame))
  }
}

function readFrame(data: unknown): [PresenceEvent, PresencePayload] | undefined {
  if (typeof data !== 'string') return undefined
  try {
    const frame: unknown = JSON.parse(data)
    if (!Array.isArray(frame) || frame.length !== 2 || typeof frame[0] !== 'string')
      return undefined
    return [frame[0] as PresenceEvent, frame[1] ?? {}]
  } catch {
    return undefined
  }
}
