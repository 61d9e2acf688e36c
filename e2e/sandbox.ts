import { type BrowserContext, test as base, type Page } from '@playwright/test'
import { sandbox } from './addresses'

type Values = Record<string, string>

/** Asks the sandbox for something; its page /control lists what there is. */
export type Control = <Answer = unknown>(action: string, wish?: Values) => Promise<Answer>

/** From now on all pages of the context see the sandbox's world of that name. */
export async function enterWorld(context: BrowserContext, world: string) {
  await context.setExtraHTTPHeaders({ 'x-sandbox': world })
  // Chromium 150 leaves the header out when it opens a socket.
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

/** Every test has a world of its own in the sandbox, so none of them sees what another one does. */
export const test = base.extend<{ control: Control }>({
  control: [
    async ({ context }, use, { testId }) => {
      const control: Control = async (action, wish) => {
        const query = new URLSearchParams({ 'x-sandbox': testId, ...wish })
        const reply = await context.request.get(`${sandbox}/control/${action}?${query}`)
        return reply.json()
      }
      await enterWorld(context, testId)
      // The sandbox can be reached on a computer without a network too.
      await context.addInitScript(() => Object.defineProperty(navigator, 'onLine', { value: true }))
      await control('reset')
      await use(control)
    },
    { auto: true },
  ],
  async page({ page }, use) {
    await use(page)
    // What a route still does for the app when the test ends would fail it.
    await page.unrouteAll({ behavior: 'ignoreErrors' })
  },
})

/** Opens the app as a reader who has chosen channels, with what an earlier run has stored. */
export async function open(page: Page, path = '/', stored: Values = {}) {
  await page.addInitScript(
    values => {
      if (window !== top) return
      // A reload is the next start, which finds what the app itself has stored.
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

/** The tokens of a reader who has signed in before, to be stored. */
export async function signIn(control: Control, email = 'sari@lorvanta.example') {
  const { access_token, refresh_token, expires_at } = await control<Values>('session', { email })
  return { access_token, refresh_token, expires_at }
}

/**
 * Holds back what the page sends for the operation, or only the replies to it. Call the result to let
 * all of it through.
 */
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
      // The app may have given it up.
      await route.fulfill({ response }).catch(() => {})
    }
    exchanges.push(exchange())
  })
  return async () => {
    letThrough()
    await Promise.all(exchanges)
  }
}

/** Only the browser knows the names below localhost. */
export const onThisComputer = (url: string) => url.replace(/[\w.]+\.localhost/, 'localhost')

/** From now on the content API gives this value for a field, wherever an answer has that field. */
export const answerWith = (page: Page, field: string, value: unknown) =>
  page.route(/graphql|query/, async route => {
    if (!route.request().postData()?.includes(field)) return route.fallback()
    const response = await route.fetch({ url: onThisComputer(route.request().url()) })
    const json = JSON.parse(await response.text(), (key, given) => (key === field ? value : given))
    await route.fulfill({ response, json })
  })

/** On a computer without a network the browser tells of no change by itself. */
export async function setConnected(page: Page, isConnected: boolean) {
  await page.context().setOffline(!isConnected)
  await page.evaluate(next => globalThis.lorvantaTest.network.set(next), isConnected)
}
