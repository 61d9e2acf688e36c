import { openStore } from './openStore'
import type { KeyValues } from './types'

export * from './types'

const store = openStore('default')

export const keyValues: KeyValues = {
  get: key => store.getString(key),
  set: (key, value) => store.set(key, value),
  remove(key) {
    store.remove(key)
  },
  keys: () => store.getAllKeys(),
}
