import { pickFile } from '../pickFile'
import type { DocumentPicker } from './types'

export * from './types'

export const documentPicker: DocumentPicker = {
  async pick(mimeTypes = []) {
    const file = await pickFile(mimeTypes.join(','))
    if (!file) return null
    const { name, size, type } = file
    const mimeType = type || 'application/octet-stream'
    return { uri: URL.createObjectURL(file), name, size, mimeType }
  },
}
