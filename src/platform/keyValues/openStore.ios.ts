import BlobUtil from 'react-native-blob-util'
import { createMMKV } from 'react-native-mmkv'

/** By default the library uses the document folder, which is visible in the Files app. */
export const openStore = (id: string) =>
  createMMKV({ id, path: `${BlobUtil.fs.dirs.LibraryDir}/mmkv` })
