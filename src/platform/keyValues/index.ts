import { createMMKV } from 'react-native-mmkv'
import type { KeyValues } from './types'

export * from './types'

// In a browser the library keeps its entries in localStorage, under `default\` and the key.
const store = createMMKV({ id: 'default' })

export const keyValues: KeyValues = {
  get: key => store.getString(key),
  set: (key, value) => store.set(key, value),
  remove(key) {
    store.remove(key)
  },
  keys: () => store.getAllKeys(),
}
