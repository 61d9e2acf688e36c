import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { AppState, DeviceEventEmitter, Dimensions, Linking } from 'react-native'
import App from '@/app/App'
import { cache } from '@/core/data/client/cache'
import { keyValues } from '@/platform/keyValues'
import { splash } from '@/platform/splash'
import { takeComplaints } from './complaints'
import { inspectLayout, startLayoutEngine } from './layout'
import { startPicture } from './nativeModules'
import { control, network } from './network'
import { type Interface, type Page, pages } from './pages'
import { height, width } from './screenSize'
import { inspectViews, layOutNewViews, measures } from './views'

const PATIENCE = 200

/** Starts the app once for each page of the table, by a link as from another app. */
export function openPages(face: Interface) {
  beforeAll(async () => {
    await startLayoutEngine()
    network.world = `phone-${face}`
    // Many older readers have a small phone and large letters.
    const size = { width, height, scale: 2, fontScale: 1.3 }
    Dimensions.set({ window: size, screen: size })
    AppState.currentState = 'active'
    jest.mocked(Linking.addEventListener).mockReturnValue({ remove() {} } as never)
  })

  for (const page of pages.filter(({ only = face }) => only === face)) {
    test(`${face}: ${page.name}`, async () => {
      await install(face, page)
      splash.keep()
      render(<App />)
      for (const step of page.shows)
        await (typeof step === 'object' && 'press' in step ? press(step.press) : see(step))
      await settle()
      expect(startPicture.isShown).toBe(false)
      expect(takeComplaints()).toEqual([])
    })
  }
}

/** A phone on which the app has been used before, and a server that knows nothing of that. */
async function install(face: Interface, { path, reader, isLong, flags = [] }: Page) {
  // Whoever has left the app may come back by the same link.
  DeviceEventEmitter.emit('hardwareBackPress')
  await control('reset')
  if (face === 'classic' && path !== '/') {
    // The home beneath would draw its whole feed too, which takes longer than any page.
    await control('fail', { operation: 'getPersonalisationFeed', with: 'error' })
  }
  await cache.reset()
  for (const key of keyValues.keys()) keyValues.remove(key)
  const session = reader ? await control<Record<string, string>>('session', { email: reader }) : {}
  for (const key of reader ? ['access_token', 'refresh_token', 'expires_at'] : []) {
    keyValues.set(key, String(session[key]))
  }
  keyValues.set('preferredChannels', '[]')
  const overrides = [['reimagine', face === 'default'], ...flags.map(flag => [flag, true])]
  keyValues.set('ff-override', JSON.stringify(overrides))
  jest.mocked(Linking.getInitialURL).mockResolvedValue(path === '/' ? null : `lorvanta:/${path}`)
  measures.rowHeight = isLong ? 4 : 100
}

async function see(words: string | RegExp) {
  const isShown = () => screen.queryAllByText(words, { exact: false }).length > 0
  if (await comesTrue(isShown)) return inspectViews()
  const shown = screen.queryAllByText(/./).flatMap(text => text.children)
  const texts = shown.filter(child => typeof child === 'string').join(' | ')
  const lines = [`The page doesn't show ${words}`, ...takeComplaints(), `It shows: ${texts}`]
  throw new Error(lines.join('\n').slice(0, 4000))
}

async function press(label: string) {
  const find = () => [...screen.queryAllByLabelText(label), ...screen.queryAllByText(label)]
  if (!(await comesTrue(() => find().length > 0))) throw new Error(`Nothing is called "${label}"`)
  await act(async () => fireEvent.press(find()[0], { preventDefault() {}, nativeEvent: {} }))
}

/** Until the page asks for nothing more. Queries wait a moment for others to be sent with. */
async function settle() {
  let quietLooks = 0
  const isQuiet = () => {
    quietLooks = network.openRequests === 0 ? quietLooks + 1 : 0
    return quietLooks >= 3
  }
  if (!(await comesTrue(isQuiet))) throw new Error('The page never stops asking')
  inspectViews()
  await inspectLayout()
}

/** Gives up after a number of looks, not after a time: a busy machine only makes them come later. */
async function comesTrue(holds: () => boolean) {
  let looks = 0
  let crash: unknown
  const look = () => {
    // Whatever is thrown here only asks for another look.
    try {
      layOutNewViews()
      if (holds()) return true
    } catch (error) {
      crash = error
      return false
    }
    looks += 1
    if (looks < PATIENCE) throw new Error('Not yet')
    return false
  }
  const isTrue = await waitFor(look, { interval: 100, timeout: 600_000 })
  if (crash) throw new Error([crash, ...takeComplaints()].join('\n').slice(0, 4000))
  return isTrue
}
