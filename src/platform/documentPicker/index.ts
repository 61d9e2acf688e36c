import { getDocumentAsync } from 'expo-document-picker'
import type { DocumentPicker } from './types'

export * from './types'

let isOpen = false

export const documentPicker: DocumentPicker = {
  async pick(mimeTypes = ['*/*']) {
    // The picker opens slowly, so readers tap again. The library would reject that, and an error would be shown.
    if (isOpen) return null
    isOpen = true
    const { assets } = await getDocumentAsync({ type: mimeTypes }).finally(() => {
      isOpen = false
    })
    const file = assets?.[0]
    if (!file) return null
    const { uri, name, size = 0, mimeType = 'application/octet-stream' } = file
    return { uri, name, size, mimeType }
  },
}
