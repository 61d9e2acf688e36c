import { device } from '@/platform/device'
import { files, type Transfer } from '@/platform/files'
import { t } from '../texts'

/**
 * Resolves to the file's URI once it is in a folder where the reader can find it. Otherwise rejects with an error whose
 * message the reader sees.
 */
export async function downloadPdf(url: string, name: string, transfer: Transfer) {
  const { status, uri } = await files.download(url, name, transfer).catch(() => {
    // Without a connection the phone's own message would be that of a Java exception.
    throw new Error(t('common:error.code-500-v2.content'))
  })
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
