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

/** Expo's modules that its preset lacks, each with the methods that the app reaches. */
const expoModules = {
  ExpoClipboard: ['setStringAsync'],
  ExpoDocumentPicker: [],
  ExpoLocation: [],
  ExpoNavigationBar: ['setStyle'],
  ExpoScreenOrientation: ['lockAsync'],
  ExpoSplashScreen: ['hide', 'setOptions', 'preventAutoHideAsync'],
  ExpoSystemUI: ['setBackgroundColorAsync'],
  ExpoTrackingTransparency: [],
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
for (const [name, methods] of Object.entries(expoModules)) {
  globalThis.expo.modules[name] ??= Object.fromEntries(methods.map(key => [key, async () => {}]))
}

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
  createAudioPlayer: () => mockPlayer,
}))
const mockPlayer = standIn({ currentStatus: { currentTime: 0, duration: 0 }, playing: false })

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
  const sized = (height: number) => () => ({ x: 0, y: 0, width: 412, height })
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: sized(892),
    measureFirstChildLayout: sized(892),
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
