import { recordCall, resultOr } from '../browserTest'
import type { Files } from './types'
import { sendForm } from './upload'

export * from './types'

export const files: Files = {
  async download(url, _fileName, { headers, onProgress, signal } = {}) {
    const response = await fetch(url, { headers, signal })
    const blob = await response.blob()
    onProgress?.(1)
    return { status: response.status, uri: URL.createObjectURL(blob) }
  },
  async saveToDownloads(uri, fileName) {
    recordCall('files', 'saveToDownloads', fileName)
    if (!resultOr('files.saveToDownloads', true)) return false
    const link = document.createElement('a')
    link.href = uri
    link.download = fileName
    link.click()
    return true
  },
  async upload(url, parts, transfer) {
    const form = new FormData()
    for (const { name, value } of parts) {
      if (typeof value === 'string') {
        form.append(name, value)
        continue
      }
      const content = await (await fetch(value.uri)).blob()
      form.append(name, new File([content], value.fileName, { type: value.mimeType }))
    }
    return sendForm(url, form, transfer)
  },
  remove: async uri => URL.revokeObjectURL(uri),
}
