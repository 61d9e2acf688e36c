import { type BrowserContext, test as base, type Page } from '@playwright/test'
import { sandbox } from './addresses'

type Values = Record<string, string>

/** Calls an action of the sandbox. Its page /control lists them all. */
export type Control = <Result = unknown>(action: string, options?: Values) => Promise<Result>

/** All pages of the context will use the state that the sandbox stores under this name. */
export async function selectSandboxState(context: BrowserContext, stateName: string) {
  await context.setExtraHTTPHeaders({ 'x-sandbox': stateName })
  // Chromium 150 doesn't send the header when it opens a WebSocket.
  await context.addInitScript(name => {
    globalThis.WebSocket = class extends WebSocket {
      constructor(url: string | URL, protocols?: string | string[]) {
        const address = new URL(url, location.href)
        if (address.pathname.startsWith('/editor')) address.searchParams.set('x-sandbox', name)
        super(address, protocols)
      }
    }
  }, stateName)
}

/** Each test has a separate state in the sandbox, so that tests don't affect each other. */
export const test = base.extend<{ control: Control }>({
  control: [
    async ({ context }, use, { testId }) => {
      const control: Control = async (action, options) => {
        const query = new URLSearchParams({ 'x-sandbox': testId, ...options })
        const response = await context.request.get(`${sandbox}/control/${action}?${query}`)
        return response.json()
      }
      await selectSandboxState(context, testId)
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
      // The script runs again at a reload, which must not overwrite the values that the app has stored.
      const seedKey = JSON.stringify(values)
      if (sessionStorage.getItem(seedKey)) return
      sessionStorage.setItem(seedKey, 'seeded')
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
export async function delayUntilReleased(
  page: Page,
  delayed: 'requests' | 'responses',
  operation: string,
) {
  let release = () => {}
  const released = new Promise<void>(resolve => {
    release = resolve
  })
  const exchanges: Promise<void>[] = []
  await page.route(/graphql/, async route => {
    const request = route.request()
    if (!request.postData()?.includes(operation)) return route.fallback()
    const exchange = async () => {
      if (delayed === 'requests') await released
      const response = await route.fetch({ url: toLocalhost(request.url()) })
      await released
      // The app may have cancelled the request.
      await route.fulfill({ response }).catch(() => {})
    }
    exchanges.push(exchange())
  })
  return async () => {
    release()
    await Promise.all(exchanges)
  }
}

/** Unlike the browser, Node doesn't resolve names below localhost. */
export const toLocalhost = (url: string) => url.replace(/[\w.]+\.localhost/, 'localhost')

/** Replaces the field's value in every response of the content API. */
export const overrideField = (page: Page, field: string, value: unknown) =>
  page.route(/graphql|query/, async route => {
    if (!route.request().postData()?.includes(field)) return route.fallback()
    const response = await route.fetch({ url: toLocalhost(route.request().url()) })
    const json = JSON.parse(await response.text(), (key, original) =>
      key === field ? value : original,
    )
    await route.fulfill({ response, json })
  })

/**
 * Also changes the state of `lorvantaTest.network`, because on a computer without a network the browser sends no event
 * when `setOffline` is called.
 */
export async function setConnected(page: Page, isConnected: boolean) {
  await page.context().setOffline(!isConnected)
  await page.evaluate(next => globalThis.lorvantaTest.network.set(next), isConnected)
}
