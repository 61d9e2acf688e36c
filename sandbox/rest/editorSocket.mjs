import { WebSocketServer } from 'ws'
import { worldOf } from '../worlds.mjs'

/**
 * The editor's presence service, with a room for each draft. The first member in the room owns it. A message is an
 * array that begins with the event's name.
 */
export function serveEditorSockets(server) {
  const sockets = new WebSocketServer({ noServer: true })
  server.on('upgrade', (request, socket, head) => {
    const address = new URL(request.url, 'http://localhost')
    const query = Object.fromEntries(address.searchParams)
    const world = worldOf({ headers: request.headers, query })
    if (!address.pathname.startsWith('/editor') || world.isSocketDown) return socket.destroy()
    sockets.handleUpgrade(request, socket, head, client => {
      const { userId, userName, storyId } = query
      const member = { userId, userName, storyId, client }
      join(world, member)
      client.on('message', bytes => handleEvent(world, member, readFrame(bytes)))
      client.on('close', () => leave(world, member))
      client.on('error', () => client.terminate())
    })
  })
}

const roomOf = (world, storyId) => world.roomMembers.filter(other => other.storyId === storyId)

/** Sends nothing to a member without a `client`: the control page simulates that member. */
export const sendEvent = (member, event, payload = {}) =>
  member.client?.send(JSON.stringify([event, payload]))

export function join(world, member) {
  const { userId, storyId } = member
  const earlierMember = roomOf(world, storyId).find(other => other.userId === userId)
  if (earlierMember) {
    // The writer's newer device replaces the older one.
    world.roomMembers[world.roomMembers.indexOf(earlierMember)] = member
    sendEvent(earlierMember, 'user open story from another platform', { userId })
  } else world.roomMembers.push(member)

  const room = roomOf(world, storyId)
  for (const other of room) sendEvent(other, 'user join room', toPresence(room))
  if (room[0] === member) return claim(member)
  sendEvent(member, 'room has owner', { storyId })
  sendEvent(room[0], 'confirmation override current room', { userId })
}

export function leave(world, member) {
  if (!world.roomMembers.includes(member)) return
  const wasOwner = roomOf(world, member.storyId)[0] === member
  world.roomMembers = world.roomMembers.filter(other => other !== member)
  const room = roomOf(world, member.storyId)
  for (const other of room) {
    // After this event the other members fetch the draft again and rejoin. The first to rejoin owns the room.
    if (wasOwner) sendEvent(other, 'owner leave room', { userId: member.userId })
    else sendEvent(other, 'user leave room', toPresence(room))
  }
}

function handleEvent(world, member, [type, _storyId, requesterId, isGranted]) {
  const room = roomOf(world, member.storyId)
  const requester = room.find(({ userId }) => userId === requesterId)
  if (type !== 'confirm override current room' || room[0] !== member || !requester) return
  if (!isGranted) return requester.client || leave(world, requester)
  world.roomMembers = [
    member,
    requester,
    ...world.roomMembers.filter(other => other !== member && other !== requester),
  ]
  sendEvent(requester, 'approval override current room')
  leave(world, member)
}

const claim = member =>
  sendEvent(member, 'current user claim room', { socketId: `${member.storyId}-${member.userId}` })

const toPresence = room => ({
  userIds: Object.fromEntries(room.map(({ userId, userName }) => [userId, { userId, userName }])),
})

function readFrame(bytes) {
  try {
    const frame = JSON.parse(bytes.toString())
    return Array.isArray(frame) ? frame : []
  } catch {
    return []
  }
}
