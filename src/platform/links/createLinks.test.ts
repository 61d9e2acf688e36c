import { createLinks } from './createLinks'

function setUp() {
  const system = {
    openURL: jest.fn(async () => {}),
    canOpenURL: jest.fn(async () => false),
    openSettings: async () => {},
    sendIntent: async () => {},
    getInitialURL: async () => null,
    forgetInitialURL() {},
  }
  const { links, deliver } = createLinks(system)
  const received: string[] = []
  const stop = links.onURL(url => received.push(url))
  return { system, links, deliver, received, stop }
}

test.each(['lorvanta://penulis/cerita', 'lorvanta:///penulis/cerita', 'LORVANTA:/penulis'])(
  "%s goes to the app's own listeners, after the current event",
  async url => {
    const { system, links, received } = setUp()
    const opening = links.openURL(url)
    expect(received).toEqual([])
    await opening
    expect(received).toEqual([url])
    expect(system.openURL).not.toHaveBeenCalled()
    expect(await links.canOpenURL(url)).toBe(true)
  },
)

test.each(['https://lorvanta.test/a', 'lorvantaplus://a', 'mailto:a@b.test'])(
  'the system opens %s',
  async url => {
    const { system, links, received } = setUp()
    await links.openURL(url)
    expect(system.openURL).toHaveBeenCalledWith(url)
    expect(received).toEqual([])
    expect(await links.canOpenURL(url)).toBe(false)
  },
)

test("a removed listener isn't called", async () => {
  const { links, deliver, received, stop } = setUp()
  deliver('lorvanta://a')
  stop()
  deliver('lorvanta://b')
  await links.openURL('lorvanta://c')
  expect(received).toEqual(['lorvanta://a'])
})
