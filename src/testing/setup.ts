// Mocks of the native modules, which unit tests don't have.
import 'react-native-gesture-handler/jestSetup'

// By default `findBy…` and `waitFor` fail after one second, which the first render can take on a busy machine.
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native')
  library.configure({ asyncUtilTimeout: 10_000 })
  return library
})
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'))
jest.mock('react-native-mmkv', () => {
  const stores = new Map<string, Map<string, string>>()
  return {
    createMMKV({ id = 'default' } = {}) {
      const values = stores.get(id) ?? new Map<string, string>()
      stores.set(id, values)
      return {
        getString: (key: string) => values.get(key),
        set: (key: string, value: string) => values.set(key, value),
        remove: (key: string) => values.delete(key),
        getAllKeys: () => [...values.keys()],
      }
    },
  }
})
jest.mock('@/platform/crashReporter', () => ({
  crashReporter: {
    start: jest.fn(),
    message: jest.fn(),
    exception: jest.fn(),
    setTag: jest.fn(),
    setUser: jest.fn(),
    wrap: (root: unknown) => root,
    onScriptError: jest.fn(),
  },
}))
jest.mock('@/platform/googleSignIn', () => ({
  googleSignIn: { isAvailable: async () => true, signOut: jest.fn(async () => {}) },
}))
jest.mock('@/platform/sha256', () => jest.requireActual('@/platform/sha256/index.web'))
jest.mock('@/platform/randomUUID', () => ({
  randomUUID: () => require('node:crypto').randomUUID(),
}))
jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: 'DateTimePicker',
  DateTimePickerAndroid: { open: jest.fn() },
}))
jest.mock('expo-audio', () => ({
  setAudioModeAsync: jest.fn(async () => {}),
  createAudioPlayer: () => ({
    currentStatus: { currentTime: 0, duration: 0, playing: false, didJustFinish: false },
    addListener: jest.fn(),
    replace: jest.fn(),
    play: jest.fn(),
    pause: jest.fn(),
    seekTo: jest.fn(async () => {}),
    setActiveForLockScreen: jest.fn(),
    clearLockScreenControls: jest.fn(),
    remove: jest.fn(),
    release: jest.fn(),
  }),
}))
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }))

// Tests use the browser's versions of these services, see platform/browserTest.
const services = [
  'ads',
  'analytics',
  'attribution',
  'clipboard',
  'cookies',
  'crashlytics',
  'facebook',
  'files',
  'inAppUpdates',
  'keyboard',
  'overTheAir',
  'performance',
  'push',
  'share',
  'startupTime',
  'systemBars',
]
for (const name of services) {
  jest.doMock(`@/platform/${name}`, () => jest.requireActual(`@/platform/${name}/index.web`))
}
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
)
