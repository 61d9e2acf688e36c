import { WebSocketServer } from 'ws'
import { worldOf } from '../worlds.mjs'

/**
 * The editor's presence service: one room for each draft. Its first member owns it. Frames are
 * lists that begin with the event's name.
 */
export function answerEditorSockets(server) {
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
      client.on('message', bytes => hear(world, member, readFrame(bytes)))
      client.on('close', () => leave(world, member))
      client.on('error', () => client.terminate())
    })
  })
}

const roomOf = (world, storyId) => world.seats.filter(seat => seat.storyId === storyId)

/** A member without a client is played from the control page. */
export const tell = (member, event, payload = {}) =>
  member.client?.send(JSON.stringify([event, payload]))

export function join(world, member) {
  const { userId, storyId } = member
  const earlier = roomOf(world, storyId).find(seat => seat.userId === userId)
  if (earlier) {
    // The writer's newer device takes the seat of the older one.
    world.seats[world.seats.indexOf(earlier)] = member
    tell(earlier, 'user open story from another platform', { userId })
  } else world.seats.push(member)

  const room = roomOf(world, storyId)
  for (const seat of room) tell(seat, 'user join room', present(room))
  if (room[0] === member) return claim(member)
  tell(member, 'room has owner', { storyId })
  tell(room[0], 'confirmation override current room', { userId })
}

export function leave(world, member) {
  if (!world.seats.includes(member)) return
  const wasOwner = roomOf(world, member.storyId)[0] === member
  world.seats = world.seats.filter(seat => seat !== member)
  const room = roomOf(world, member.storyId)
  for (const seat of room) {
    // Whoever waited fetches the draft anew, and claims the room on coming back.
    if (wasOwner) tell(seat, 'owner leave room', { userId: member.userId })
    else tell(seat, 'user leave room', present(room))
  }
}

function hear(world, member, [type, _storyId, askerId, isGranted]) {
  const room = roomOf(world, member.storyId)
  const asker = room.find(({ userId }) => userId === askerId)
  if (type !== 'confirm override current room' || room[0] !== member || !asker) return
  if (!isGranted) return asker.client || leave(world, asker)
  world.seats = [member, asker, ...world.seats.filter(seat => seat !== member && seat !== asker)]
  tell(asker, 'approval override current room')
  leave(world, member)
}

const claim = member =>
  tell(member, 'current user claim room', { socketId: `${member.storyId}-${member.userId}` })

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
