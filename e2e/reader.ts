import { expect as base, type Page } from '@playwright/test'
import type { Control } from './sandbox'

/**
 * `expect` with a longer timeout. On a busy machine the first render of a page alone can take as long as the default
 * timeout.
 */
export const expect = base.configure({ timeout: 30_000 })

/** Stored values that start the app in its classic interface. */
export const classic = { 'ff-override': '[["reimagine",false]]', 'channel-manager-tooltip': 'true' }

export async function pullToRefresh(page: Page) {
  await page.mouse.move(6, 150)
  await page.mouse.down()
  await page.mouse.move(6, 450, { steps: 12 })
  await page.mouse.up()
}

export const countRequests = async (control: Control, operation: string) =>
  (await control<unknown[]>('requests', { operation })).length

/** The arguments of the app's calls to a phone service. */
export const callsOf = (page: Page, service: string, name: string) =>
  page.evaluate(
    ([service, name]) =>
      globalThis.lorvantaTest
        .callsOf(service)
        .flatMap(call => (call.name === name ? call.values : [])),
    [service, name] as const,
  )

interface SentEvent {
  user_id?: string
  event_context: Record<string, unknown>
}

/** The sent events of a type. Moving the app to the background sends the pending ones. */
export async function eventsOf(page: Page, control: Control, type: string) {
  await page.evaluate(() => {
    globalThis.lorvantaTest.appState.set('background')
    globalThis.lorvantaTest.appState.set('active')
  })
  return control<SentEvent[]>('events', { type })
}

/** Waits until the app has sent just one event of a type, with at least this context. */
export const expectEvent = (page: Page, control: Control, type: string, context: object) =>
  expect.poll(() => contextsOf(page, control, type)).toMatchObject([context])

export const contextsOf = async (page: Page, control: Control, type: string) =>
  (await eventsOf(page, control, type)).map(event => event.event_context)
