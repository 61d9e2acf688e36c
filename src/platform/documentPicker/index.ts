import { getDocumentAsync } from 'expo-document-picker'
import type { DocumentPicker } from './types'

export * from './types'

export const documentPicker: DocumentPicker = {
  async pick(mimeTypes = ['*/*']) {
    const { assets } = await getDocumentAsync({ type: mimeTypes })
    const file = assets?.[0]
    if (!file) return null
    const { uri, name, size = 0, mimeType = 'application/octet-stream' } = file
    return { uri, name, size, mimeType }
  },
}
