import { EditorStatusBroadcasterClient } from './EditorStatusBroadcasterClient'

let sockets: FakeSocket[]

class FakeSocket {
  static OPEN = 1
  readyState = 0
  sent: string[] = []
  onopen = () => {}
  onclose = () => {}
  onerror = () => {}
  onmessage = (_event: { data: unknown }) => {}
  constructor(readonly url: string) {
    sockets.push(this)
  }
  send = (data: string) => this.sent.push(data)
  close = () => this.onclose()
  open() {
    this.readyState = FakeSocket.OPEN
    this.onopen()
  }
  fail() {
    this.readyState = 3
    this.onerror()
    this.onclose()
  }
}

function connect() {
  const listeners = { onEvent: jest.fn(), onConnected: jest.fn(), onFailedToConnect: jest.fn() }
  const member = { userId: '1', storyId: '7', userName: 'sari & ayu' }
  return { client: new EditorStatusBroadcasterClient(member, listeners), ...listeners }
}

beforeEach(() => {
  sockets = []
  jest.useFakeTimers()
  Object.assign(globalThis, { WebSocket: FakeSocket })
})
afterEach(() => jest.useRealTimers())

test('after each failure the socket reports it, reconnects once, and then sends the queued messages', () => {
  const { client, onFailedToConnect } = connect()
  expect(sockets[0].url).toMatch(/^wss?:.*\?userId=1&storyId=7&userName=sari\+%26\+ayu$/)
  sockets[0].fail()
  client.onAppStateChange('background')
  client.rejectOverrideCurrentRoom('7', '2')
  jest.advanceTimersByTime(5000)
  sockets[1].fail()
  jest.advanceTimersByTime(5000)
  sockets[2].open()
  expect(sockets.map(({ sent }) => sent)).toEqual([
    [],
    [],
    ['["user inactive the app","background"]', '["confirm override current room","7","2",false]'],
  ])
  expect(onFailedToConnect).toHaveBeenCalledTimes(2)
})

test('after `leaveRoom` the socket doesn’t reconnect, and messages are ignored', () => {
  const { client, onConnected } = connect()
  sockets[0].fail()
  client.leaveRoom()
  jest.advanceTimersByTime(60_000)
  sockets[0].onmessage({ data: '["room has owner",{}]' })
  expect(sockets).toHaveLength(1)
  expect(onConnected).not.toHaveBeenCalled()
})

test('a socket that opens only after `leaveRoom` is closed without sending anything', () => {
  const { client } = connect()
  client.onAppStateChange('background')
  client.leaveRoom()
  const close = jest.spyOn(sockets[0], 'close')
  sockets[0].open()
  expect(close).toHaveBeenCalled()
  expect(sockets[0].sent).toEqual([])
})

test('each message calls `onConnected`, but only a pair of event and payload calls `onEvent`', () => {
  const { onEvent, onConnected } = connect()
  const frames = [
    '{',
    '["room has owner",{},1]',
    '[1,{}]',
    new ArrayBuffer(2),
    '["room has owner",null]',
  ]
  for (const data of frames) sockets[0].onmessage({ data })
  expect(onConnected).toHaveBeenCalledTimes(5)
  expect(onEvent.mock.calls).toEqual([['room has owner', {}]])
})
