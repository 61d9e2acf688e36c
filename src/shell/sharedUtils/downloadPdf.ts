import { device } from '@/platform/device'
import { files, type Transfer } from '@/platform/files'

/** Resolves to the file's URI once it is in a folder where the reader can find it. Rejects otherwise. */
export async function downloadPdf(url: string, name: string, transfer: Transfer) {
  const { status, uri } = await files.download(url, name, transfer)
  if (status !== 200) {
    // Instead of the PDF the file contains the server's error message.
    await files.remove(uri).catch(() => {})
    throw new Error(String(status))
  }
  if (device.systemName !== 'ios' && !(await files.saveToDownloads(uri, name, 'application/pdf'))) {
    throw new Error('Dokumen tidak dapat disimpan')
  }
  return uri
}
