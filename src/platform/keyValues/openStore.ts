import { createMMKV } from 'react-native-mmkv'

/** In a browser the library stores the entries in localStorage, with `id\` before each key. */
export const openStore = (id: string) => createMMKV({ id })
