import { device } from '@/platform/device'
import { files, type Transfer } from '@/platform/files'

/** Answers the file's address once it lies where the reader finds it, and fails otherwise. */
export async function downloadPdf(url: string, name: string, transfer: Transfer) {
  const { status, uri } = await files.download(url, name, transfer)
  if (status !== 200) {
    // The server's refusal has been written in the file's place.
    await files.remove(uri).catch(() => {})
    throw new Error(String(status))
  }
  if (device.systemName !== 'ios' && !(await files.saveToDownloads(uri, name, 'application/pdf'))) {
    throw new Error('Dokumen tidak dapat disimpan')
  }
  return uri
}
