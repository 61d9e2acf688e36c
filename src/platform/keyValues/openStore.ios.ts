import BlobUtil from 'react-native-blob-util'
import { createMMKV } from 'react-native-mmkv'

/** By itself the library takes the document folder, which everybody can read in the Files app. */
export const openStore = (id: string) =>
  createMMKV({ id, path: `${BlobUtil.fs.dirs.LibraryDir}/mmkv` })
