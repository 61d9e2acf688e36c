import { type BrowserContext, test as base, type Page } from '@playwright/test'
import { sandbox } from './addresses'

type Values = Record<string, string>

/** Calls an action of the sandbox. Its page /control lists them all. */
export type Control = <Result = unknown>(action: string, options?: Values) => Promise<Result>

/** From now on all pages of the context use the state that the sandbox keeps under this name. */
export async function enterWorld(context: BrowserContext, world: string) {
  await context.setExtraHTTPHeaders({ 'x-sandbox': world })
  // Chromium 150 doesn't send the header when it opens a WebSocket.
  await context.addInitScript(name => {
    globalThis.WebSocket = class extends WebSocket {
      constructor(url: string | URL, protocols?: string | string[]) {
        const address = new URL(url, location.href)
        if (address.pathname.startsWith('/editor')) address.searchParams.set('x-sandbox', name)
        super(address, protocols)
      }
    }
  }, world)
}

/** Each test has a separate state in the sandbox, so that tests don't affect each other. */
export const test = base.extend<{ control: Control }>({
  control: [
    async ({ context }, use, { testId }) => {
      const control: Control = async (action, options) => {
        const query = new URLSearchParams({ 'x-sandbox': testId, ...options })
        const reply = await context.request.get(`${sandbox}/control/${action}?${query}`)
        return reply.json()
      }
      await enterWorld(context, testId)
      // The sandbox also works on a computer without a network, where `onLine` would be false.
      await context.addInitScript(() => Object.defineProperty(navigator, 'onLine', { value: true }))
      await control('reset')
      await use(control)
    },
    { auto: true },
  ],
  async page({ page }, use) {
    await use(page)
    // A route handler that is still running when the test ends would make it fail.
    await page.unrouteAll({ behavior: 'ignoreErrors' })
  },
})

/** Opens the app as a reader who has chosen channels, with the given values in its storage. */
export async function open(page: Page, path = '/', stored: Values = {}) {
  await page.addInitScript(
    values => {
      if (window !== top) return
      // A reload must keep what the app itself has stored since.
      const mark = JSON.stringify(values)
      if (sessionStorage.getItem(mark)) return
      sessionStorage.setItem(mark, 'seeded')
      for (const [key, value] of Object.entries(values)) {
        localStorage.setItem(`default\\${key}`, value)
      }
    },
    { preferredChannels: '[]', ...stored },
  )
  await page.goto(path)
  await page.waitForFunction(() => 'lorvantaTest' in globalThis)
}

/** Creates a session for the reader. Its tokens have to be stored with `open`. */
export async function signIn(control: Control, email = 'sari@lorvanta.example') {
  const { access_token, refresh_token, expires_at } = await control<Values>('session', { email })
  return { access_token, refresh_token, expires_at }
}

/** Delays the requests for the operation, or only the responses to them, until the returned function is called. */
export async function hold(page: Page, what: 'requests' | 'replies', operation: string) {
  let letThrough = () => {}
  const isFree = new Promise<void>(resolve => {
    letThrough = resolve
  })
  const exchanges: Promise<void>[] = []
  await page.route(/graphql/, async route => {
    const request = route.request()
    if (!request.postData()?.includes(operation)) return route.fallback()
    const exchange = async () => {
      if (what === 'requests') await isFree
      const response = await route.fetch({ url: onThisComputer(request.url()) })
      await isFree
      // The app may have cancelled the request.
      await route.fulfill({ response }).catch(() => {})
    }
    exchanges.push(exchange())
  })
  return async () => {
    letThrough()
    await Promise.all(exchanges)
  }
}

/** Unlike the browser, Node doesn't resolve names below localhost. */
export const onThisComputer = (url: string) => url.replace(/[\w.]+\.localhost/, 'localhost')

/** From now on every response of the content API that has the field contains this value. */
export const overrideField = (page: Page, field: string, value: unknown) =>
  page.route(/graphql|query/, async route => {
    if (!route.request().postData()?.includes(field)) return route.fallback()
    const response = await route.fetch({ url: onThisComputer(route.request().url()) })
    const json = JSON.parse(await response.text(), (key, given) => (key === field ? value : given))
    await route.fulfill({ response, json })
  })

/** On a computer without a network the browser sends no event for the change. */
export async function setConnected(page: Page, isConnected: boolean) {
  await page.context().setOffline(!isConnected)
  await page.evaluate(next => globalThis.lorvantaTest.network.set(next), isConnected)
}
