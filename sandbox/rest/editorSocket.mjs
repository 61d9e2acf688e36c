import { WebSocketServer } from 'ws'

/**
 * The editor's presence service: one room for each draft. Whoever comes first owns the room; frames
 * are lists that begin with the event's name.
 */
export function answerEditorSockets(server) {
  const sockets = new WebSocketServer({ noServer: true })
  const rooms = new Map()
  server.on('upgrade', (request, socket, head) => {
    const address = new URL(request.url, 'http://localhost')
    if (!address.pathname.startsWith('/editor')) return socket.destroy()
    sockets.handleUpgrade(request, socket, head, client => {
      const { userId, userName, storyId } = Object.fromEntries(address.searchParams)
      join(rooms, { client, userId, userName, storyId })
    })
  })
}

function join(rooms, member) {
  const { client, userId, storyId } = member
  const room = rooms.get(storyId) ?? []
  rooms.set(storyId, room)
  const tell = (to, event, payload = {}) => to.client.send(JSON.stringify([event, payload]))
  const tellAll = (event, payload) => {
    for (const other of room) tell(other, event, payload)
  }
  const present = () => ({
    userIds: Object.fromEntries(
      room.map(other => [other.userId, { userId: other.userId, userName: other.userName }]),
    ),
  })
  const earlier = room[0]
  room.push(member)
  if (!earlier) tell(member, 'current user claim room', { socketId: `${storyId}-${userId}` })
  else if (earlier.userId === userId)
    tell(earlier, 'user open story from another platform', { userId })
  else {
    tell(member, 'room has owner', { storyId })
    tell(earlier, 'confirmation override current room', { userId })
  }
  tellAll('user join room', present())

  client.on('message', bytes => {
    const [type, ...rest] = readFrame(bytes)
    if (type !== 'confirm override current room') return
    const [, asking, isGranted] = rest
    const next = room.find(other => other.userId === asking)
    if (!next || !isGranted) return
    room.splice(room.indexOf(next), 1)
    room.unshift(next)
    tell(next, 'approval override current room')
  })
  client.on('close', () => {
    const wasOwner = room[0] === member
    room.splice(room.indexOf(member), 1)
    if (room.length === 0) rooms.delete(storyId)
    tellAll(wasOwner ? 'owner leave room' : 'user leave room', wasOwner ? { userId } : present())
  })
}

function readFrame(bytes) {
  try {
    const frame = JSON.parse(bytes.toString())
    return Array.isArray(frame) ? frame : []
  } catch {
    return []
  }
}
