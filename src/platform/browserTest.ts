/**
 * How a browser test plays the phone around the app, through `globalThis.lorvantaTest`:
 *
 *     lorvantaTest.push.tap({ additionalData: { object_type: 'story', ... } })
 *     lorvantaTest.push.changeSubscription({ id, token })
 *     lorvantaTest.links.open('lorvanta://…')       a deep link from outside
 *     lorvantaTest.attribution.deepLink(url)        and .install(record), after an attribution link
 *     lorvantaTest.network.set(false)               loses the connection; true brings it back
 *     lorvantaTest.appState.set('background')       then 'active'
 *     lorvantaTest.backButton.press()
 *     lorvantaTest.answers['permissions.location'] = 'denied'     what a stand-in answers next
 *     lorvantaTest.answers['location.current'] = null             fails; 'files.saveToDownloads' with false
 *     lorvantaTest.calls                            what services were told: { service, name, values }
 *     lorvantaTest.callsOf('analytics')
 *
 * Each stand-in lists its triggers in its own index.web.ts.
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

type Bench = Record<Service, Record<string, Trigger>> & {
  calls: Call[]
  callsOf(service: string): Call[]
  answers: Record<string, unknown>
}

declare global {
  var lorvantaTest: Bench
}

const calls: Call[] = []
const answers: Record<string, unknown> = {}
// The services join as they load.
globalThis.lorvantaTest = {
  calls,
  answers,
  callsOf: (service: string) => calls.filter(call => call.service === service),
} as Bench

export function record(service: string, name: string, ...values: unknown[]) {
  calls.push({ service, name, values })
  if (calls.length > 2000) calls.splice(0, 1000)
}

export function offerTriggers(
  service: Service,
  triggers: Record<string, (...values: never[]) => void>,
) {
  globalThis.lorvantaTest[service] = triggers as Record<string, Trigger>
}

/** What a test wants a stand-in to answer, else the usual answer. */
export function answerOr<Answer>(name: string, usual: Answer): Answer {
  return name in answers ? (answers[name] as Answer) : usual
}
