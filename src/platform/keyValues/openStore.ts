import { createMMKV } from 'react-native-mmkv'

/** In a browser the library keeps the entries in localStorage, each under `id\` and its key. */
export const openStore = (id: string) => createMMKV({ id })
