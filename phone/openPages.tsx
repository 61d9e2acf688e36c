import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { AppState, DeviceEventEmitter, Dimensions, Linking } from 'react-native'
import App from '@/app/App'
import { cache } from '@/core/data/client/cache'
import { keyValues } from '@/platform/keyValues'
import { splash } from '@/platform/splash'
import { inspectLayout, layOutViews, startLayoutEngine } from './layout'
import { splashScreen } from './nativeModules'
import { control, network } from './network'
import { type Interface, type Page, pages } from './pages'
import { takeProblems } from './problems'
import { height, width } from './screenSize'
import { inspectStatusBar } from './statusBar'
import { inspectTouchAreas } from './touchAreas'
import { inspectViews, layOutNewViews, measures } from './views'

const MAX_ATTEMPTS = 400

/** Opens the app once for each entry of `pages`, by a link from outside the app. */
export function openPages(interfaceName: Interface) {
  beforeAll(async () => {
    await startLayoutEngine()
    network.world = `phone-${interfaceName}`
    jest.mocked(Linking.addEventListener).mockReturnValue({ remove() {} } as never)
  })

  // When the audio story's page closes, it starts a timer of a second. After the tests it would fail the whole suite.
  afterAll(() => new Promise(resolve => setTimeout(resolve, 1100)))

  for (const page of pages.filter(({ only = interfaceName }) => only === interfaceName)) {
    test(`${interfaceName}: ${page.name}`, async () => {
      await resetApp(interfaceName, page)
      AppState.currentState = 'active'
      splash.keep()
      render(<App />)
      for (const step of page.shows)
        await (typeof step === 'object' && 'press' in step ? press(step.press) : waitForText(step))
      await whenSettled(layOutNewViews, inspectViews)
      await whenSettled(layOutViews, () => {
        inspectLayout()
        inspectStatusBar()
        inspectTouchAreas()
      })
      expect(splashScreen.isShown).toBe(false)
      expect(takeProblems()).toEqual([])
      // As on a phone, where an app is in the background before Android closes it.
      AppState.currentState = 'background'
      screen.unmount()
    })
  }
}

/**
 * Resets the sandbox and the app's storage. Without `preferredChannels` the app starts with the choice of channels.
 */
async function resetApp(interfaceName: Interface, page: Page) {
  const { path, reader, isFirstStart, isLong, flags = [], fontScale = 1.3 } = page
  // Many older readers have a small phone and large letters.
  const size = { width, height, scale: 2, fontScale }
  Dimensions.set({ window: size, screen: size })
  // The back button resets `openedURL` in platform/links. Otherwise the app would ignore a link that it has opened before.
  DeviceEventEmitter.emit('hardwareBackPress')
  await control('reset')
  if (interfaceName === 'classic' && path !== '/') {
    // The home is rendered below the page. Without this error its whole feed would be rendered, too, which takes longer
    // than any page.
    await control('fail', { operation: 'getPersonalisationFeed', with: 'error' })
  }
  await cache.reset()
  for (const key of keyValues.keys()) keyValues.remove(key)
  const session = reader ? await control<Record<string, string>>('session', { email: reader }) : {}
  for (const key of reader ? ['access_token', 'refresh_token', 'expires_at'] : []) {
    keyValues.set(key, String(session[key]))
  }
  if (!isFirstStart) keyValues.set('preferredChannels', '[]')
  const overrides = [['reimagine', interfaceName === 'default'], ...flags.map(flag => [flag, true])]
  keyValues.set('ff-override', JSON.stringify(overrides))
  jest.mocked(Linking.getInitialURL).mockResolvedValue(path === '/' ? null : `lorvanta:/${path}`)
  measures.rowHeight = isLong ? 4 : 100
}

async function waitForText(words: string | RegExp) {
  const isShown = () => screen.queryAllByText(words, { exact: false }).length > 0
  if (await waitUntil(isShown)) return inspectViews()
  const shown = screen.queryAllByText(/./).flatMap(text => text.children)
  const texts = shown.filter(child => typeof child === 'string').join(' | ')
  const lines = [`The page doesn't show ${words}`, ...takeProblems(), `It shows: ${texts}`]
  throw new Error(lines.join('\n').slice(0, 4000))
}

async function press(label: string) {
  const find = () => [...screen.queryAllByLabelText(label), ...screen.queryAllByText(label)]
  if (!(await waitUntil(() => find().length > 0)))
    throw new Error(`Nothing has the label or text "${label}"`)
  await act(async () => fireEvent.press(find()[0], { preventDefault() {}, nativeEvent: {} }))
}

/**
 * Calls `inspect` once no request is in flight and no view gets a new size. With their sizes, views may render other
 * content, and send requests for it. It checks three times, because queries wait a moment to be sent in one batch.
 */
async function whenSettled(updateLayout: () => boolean, inspect: () => void) {
  let quietChecks = 0
  const isInspected = (isNew: boolean) => {
    quietChecks = isNew || network.openRequests > 0 ? 0 : quietChecks + 1
    if (quietChecks < 3) return false
    // In the same task. Later the page may have a new text whose `onLayout` hasn't been called yet.
    inspect()
    return true
  }
  if (!(await waitUntil(isInspected, updateLayout)))
    throw new Error('The page never stops sending requests or changing its layout')
}

/** The limit is a number of attempts, not a time, so that a busy machine makes no test fail. */
async function waitUntil(isMet: (isNew: boolean) => boolean, updateLayout = layOutNewViews) {
  try {
    for (let attempt = 0; attempt < MAX_ATTEMPTS; attempt += 1) {
      let isDone = false
      // `act` waits until React has rendered what the sizes change, however long a busy machine needs.
      await act(async () => {
        isDone = isMet(updateLayout())
      })
      if (isDone) return true
      await new Promise(resolve => setTimeout(resolve, 50))
    }
    return false
  } catch (crash) {
    throw new Error([crash, ...takeProblems()].join('\n').slice(0, 4000))
  }
}
