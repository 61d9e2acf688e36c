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

const roomOf = (world, storyId) => world.seats.filter(seat => seat.storyId === storyId)

/** A member without a `client` is simulated by the control page. */
export const sendEvent = (member, event, payload = {}) =>
  member.client?.send(JSON.stringify([event, payload]))

export function join(world, member) {
  const { userId, storyId } = member
  const earlier = roomOf(world, storyId).find(seat => seat.userId === userId)
  if (earlier) {
    // The writer's newer device replaces the older one.
    world.seats[world.seats.indexOf(earlier)] = member
    sendEvent(earlier, 'user open story from another platform', { userId })
  } else world.seats.push(member)

  const room = roomOf(world, storyId)
  for (const seat of room) sendEvent(seat, 'user join room', present(room))
  if (room[0] === member) return claim(member)
  sendEvent(member, 'room has owner', { storyId })
  sendEvent(room[0], 'confirmation override current room', { userId })
}

export function leave(world, member) {
  if (!world.seats.includes(member)) return
  const wasOwner = roomOf(world, member.storyId)[0] === member
  world.seats = world.seats.filter(seat => seat !== member)
  const room = roomOf(world, member.storyId)
  for (const seat of room) {
    // The waiting members fetch the draft again, and claim the room when they return.
    if (wasOwner) sendEvent(seat, 'owner leave room', { userId: member.userId })
    else sendEvent(seat, 'user leave room', present(room))
  }
}

function handleEvent(world, member, [type, _storyId, requesterId, isGranted]) {
  const room = roomOf(world, member.storyId)
  const requester = room.find(({ userId }) => userId === requesterId)
  if (type !== 'confirm override current room' || room[0] !== member || !requester) return
  if (!isGranted) return requester.client || leave(world, requester)
  world.seats = [
    member,
    requester,
    ...world.seats.filter(seat => seat !== member && seat !== requester),
  ]
  sendEvent(requester, 'approval override current room')
  leave(world, member)
}

const claim = member =>
  sendEvent(member, 'current user claim room', { socketId: `${member.storyId}-${member.userId}` })

const present = room => ({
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
