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
  const heard: string[] = []
  const stop = links.onURL(url => heard.push(url))
  return { system, links, deliver, heard, stop }
}

test.each(['lorvanta://penulis/cerita', 'lorvanta:///penulis/cerita', 'LORVANTA:/penulis'])(
  'the app itself hears %s, once the press is over',
  async url => {
    const { system, links, heard } = setUp()
    const opening = links.openURL(url)
    expect(heard).toEqual([])
    await opening
    expect(heard).toEqual([url])
    expect(system.openURL).not.toHaveBeenCalled()
    expect(await links.canOpenURL(url)).toBe(true)
  },
)

test.each(['https://lorvanta.test/a', 'lorvantaplus://a', 'mailto:a@b.test'])(
  'the system opens %s',
  async url => {
    const { system, links, heard } = setUp()
    await links.openURL(url)
    expect(system.openURL).toHaveBeenCalledWith(url)
    expect(heard).toEqual([])
    expect(await links.canOpenURL(url)).toBe(false)
  },
)

test('a listener that has gone hears nothing more', async () => {
  const { links, deliver, heard, stop } = setUp()
  deliver('lorvanta://a')
  stop()
  deliver('lorvanta://b')
  await links.openURL('lorvanta://c')
  expect(heard).toEqual(['lorvanta://a'])
})
