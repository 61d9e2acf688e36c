// Stand-ins for what is native on a phone, and for nothing else: every file of src/platform runs as
// it is. A library that finds its native module missing says which; add that name here.
import 'react-native-gesture-handler/jestSetup'
import { NativeModules } from 'react-native'
import { complain } from './complaints'

/** By name, each with the answers that matter. Every other call succeeds with nothing. */
const modules: Record<string, object> = {
  ImagePicker: {},
  KeyboardController: { viewPositionInWindow: async () => ({ x: 0, y: 0 }) },
  ReactNativeBlobUtil: {},
  RNCDatePicker: {},
  RNCMaterialDatePicker: {},
  RNCMaterialTimePicker: {},
  RNCNetInfo: {
    getCurrentState: async () => ({
      type: 'wifi',
      isConnected: true,
      isInternetReachable: true,
      details: {},
    }),
  },
  RNCTimePicker: {},
  RNCWebViewModule: {},
  RNGoogleSignin: { getCurrentUser: () => null },
  RNShare: { isPackageInstalled: async () => true },
  RNViewShot: {},
  VideoManager: {},
}

/** Vendors' kits. This build has none of their keys, so nothing may call them. */
const switchedOff = [
  'OneSignal',
  'PCAppsFlyer',
  'RNAppsFlyer',
  'RNSentry',
  'RNAppModule',
  ...['', 'AppOpen', 'Consent', 'Interstitial', 'Native', 'Rewarded', 'RewardedInterstitial'].map(
    part => `RNGoogleMobileAds${part}Module`,
  ),
]

/**
 * Expo's modules that its preset lacks, each with the calls that the app makes and the arguments on
 * which their Kotlin insists.
 */
const expoModules: Record<string, Record<string, string[]>> = {
  ExpoClipboard: { setStringAsync: ['string', 'object'] },
  ExpoDocumentPicker: {},
  ExpoLocation: {},
  ExpoNavigationBar: { setStyle: ['string'] },
  ExpoScreenOrientation: { lockAsync: ['number'] },
  ExpoSplashScreen: { setOptions: ['object'] },
  ExpoSystemUI: { setBackgroundColorAsync: ['number'] },
  ExpoTrackingTransparency: {},
}

function refuse(reason: string): never {
  complain(reason)
  throw new Error(reason)
}

const strictCall =
  (name: string, types: string[]) =>
  async (...values: unknown[]) => {
    const isRight = types.every((type, place) => typeof values[place] === type)
    return isRight || refuse(`${name} takes ${types}, not ${JSON.stringify(values)}`)
  }

function standIn(answers: object, onCall?: (method: string) => void) {
  return new Proxy({ getConstants: () => ({}), ...answers } as Record<string | symbol, unknown>, {
    get(known, key) {
      if (key in known || typeof key !== 'string' || /^(then|__esModule)$/.test(key)) {
        return known[key]
      }
      // A library listens to its module's events as soon as it is loaded, which does no harm.
      if (/^(on[A-Z]|events[A-Z]|addListener$|removeListeners$)/.test(key))
        return () => ({ remove() {} })
      return async () => onCall?.(key)
    },
  })
}

const install = (name: string, value: object) =>
  Object.defineProperty(NativeModules, name, { value, configurable: true })

for (const [name, answers] of Object.entries(modules)) install(name, standIn(answers))
for (const name of switchedOff) {
  install(
    name,
    standIn({}, method => complain(`${name}.${method} was called, but that kit is switched off`)),
  )
}
/** Shown over the app until it says that it has a page. */
export const startPicture = { isShown: false }

for (const [name, calls] of Object.entries(expoModules)) {
  globalThis.expo.modules[name] ??= Object.fromEntries(
    Object.entries(calls).map(([key, types]) => [key, strictCall(`${name}.${key}`, types)]),
  )
}
Object.assign(globalThis.expo.modules.ExpoSplashScreen, {
  async preventAutoHideAsync() {
    startPicture.isShown = true
  },
  hide() {
    startPicture.isShown = false
  },
})

// These libraries are native through and through, or bring a stand-in of their own.
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'))
jest.mock('react-native-nitro-modules', () => ({}))
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
)
jest.mock('expo-application', () => ({
  nativeApplicationVersion: '1.0.0',
  getAndroidId: () => '0123456789abcdef',
}))
jest.mock('expo/src/environment/ExpoGo', () => ({ isRunningInExpoGo: () => false }))
jest.mock('expo-updates', () => ({ isEnabled: false }))
jest.mock('expo-crypto', () => {
  const { createHash, randomUUID } = require('node:crypto')
  return {
    CryptoDigestAlgorithm: {},
    randomUUID,
    digestStringAsync: async (_: unknown, text: string) =>
      createHash('sha256').update(text).digest('hex'),
  }
})
jest.mock('expo-audio', () => ({
  setAudioModeAsync: async () => {},
  createAudioPlayer: mockPlayer,
}))

/** Throws at an address that is none, and at every call after its release. */
function mockPlayer() {
  let isReleased = false
  const check = (address?: string) =>
    (address === undefined || URL.canParse(address)) && !isReleased
      ? undefined
      : refuse(`The audio player is released, or "${address}" is no address`)
  const answers = {
    currentStatus: { currentTime: 0, duration: 0 },
    playing: false,
    replace: ({ uri }: { uri: string }) => check(uri),
    setActiveForLockScreen: (_: boolean, { artworkUrl }: { artworkUrl?: string }) =>
      check(artworkUrl),
    release() {
      isReleased = true
    },
  }
  return standIn(answers, () => check())
}

jest.mock('@react-native-firebase/app', () => mockKit('Firebase', { getApps: () => [] }))
jest.mock('@react-native-firebase/analytics', () => mockKit('Firebase analytics'))
jest.mock('@react-native-firebase/crashlytics', () => mockKit('Firebase crashlytics'))
jest.mock('@react-native-firebase/perf', () => mockKit('Firebase perf'))
jest.mock('react-native-fbsdk-next', () => {
  mockKit('Facebook').import()
  return {}
})

function mockKit(name: string, answers = {}) {
  const kit = standIn(answers, method => complain(`${name} is switched off, but met ${method}`))
  return kit as Record<string, () => void>
}

// A list measures its views as it draws them. Its rows are flat here, so that it draws many.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const { height, width } = require('./screenSize')
  const sized = (tall: number) => () => ({ x: 0, y: 0, width, height: tall })
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: sized(height),
    measureFirstChildLayout: sized(height),
    measureItemLayout: () => sized(require('./views').measures.rowHeight)(),
  }
})

// The phone's script engine lacks it.
Reflect.deleteProperty(Array.prototype, 'toSorted')

// The preset ends every animation at once, and a snap would race through its items.
jest
  .mocked(NativeModules.NativeAnimatedModule.startAnimatingNode)
  .mockImplementation(
    (
      _id: number,
      _node: number,
      { frames = [] }: { frames?: number[] },
      onEnd: (result: object) => void,
    ) => setTimeout(() => onEnd({ finished: true }), (frames.length * 1000) / 60),
  )
