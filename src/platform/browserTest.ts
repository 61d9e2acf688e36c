/**
 * Lets a browser test simulate the phone, through `globalThis.lorvantaTest`:
 *
 *     lorvantaTest.push.tap({ additionalData: { object_type: 'story', ... } })
 *     lorvantaTest.push.changeSubscription({ id, token })
 *     lorvantaTest.links.open('lorvanta://…')       a deep link from outside
 *     lorvantaTest.attribution.deepLink(url)        an attribution link was opened
 *     lorvantaTest.attribution.install(record)      the app was installed after an attribution link
 *     lorvantaTest.network.set(false)               goes offline; true goes online again
 *     lorvantaTest.appState.set('background')       then 'active'
 *     lorvantaTest.backButton.press()
 *     lorvantaTest.results['permissions.location'] = 'denied'     sets the result of a service
 *     lorvantaTest.results['location.current'] = null             the phone finds no position
 *     lorvantaTest.results['files.saveToDownloads'] = false       the file can't be saved
 *     lorvantaTest.calls                            the recorded calls: { service, name, values }
 *     lorvantaTest.callsOf('analytics')
 *
 * The triggers of each service are in its index.web.ts.
 */
interface Call {
  service: string
  name: string
  values: unknown[]
}

type Trigger = (...values: unknown[]) => void

type Service =
  | 'appState'
  | 'attribution'
  | 'backButton'
  | 'crashReporter'
  | 'dialogs'
  | 'inAppUpdates'
  | 'links'
  | 'network'
  | 'overTheAir'
  | 'push'

type TestTools = Record<Service, Record<string, Trigger>> & {
  calls: Call[]
  callsOf(service: string): Call[]
  results: Record<string, unknown>
}

declare global {
  var lorvantaTest: TestTools
}

const calls: Call[] = []
const results: Record<string, unknown> = {}
// Each service adds its triggers when it is loaded.
globalThis.lorvantaTest = {
  calls,
  results,
  callsOf: (service: string) => calls.filter(call => call.service === service),
} as TestTools

export function recordCall(service: string, name: string, ...values: unknown[]) {
  calls.push({ service, name, values })
  if (calls.length > 2000) calls.splice(0, 1000)
}

export function addTestTriggers(
  service: Service,
  triggers: Record<string, (...values: never[]) => void>,
) {
  globalThis.lorvantaTest[service] = triggers as Record<string, Trigger>
}

/** The result that a test has set in `lorvantaTest.results`, or the usual one. */
export function resultOr<Result>(name: string, usual: Result): Result {
  return name in results ? (results[name] as Result) : usual
}
