import { AuthHelper } from '@/core/data/AuthHelper'
import { device } from '@/platform/device'
import { files } from '@/platform/files'
import { settings } from '@/settings'

/** Saves the agreement's PDF where the reader finds it, and answers the file's address. */
export async function downloadAgreement(
  id: string,
  day: string,
  onProgress: (progress: number) => void,
) {
  const isAndroid = device.systemName !== 'ios'
  const now = new Date()
  // Keeps repeated downloads apart in the public folder.
  const suffix = isAndroid ? `-${now.getUTCSeconds()}${now.getUTCMilliseconds()}` : ''
  const name = `kesepakatan-ketentuan-dan-kebijakan-privasi-${day}${suffix}.pdf`
  const host = settings.PUBLIC_TNC_SERVER_HOST || settings.PUBLIC_LORVANTA_HOST
  const token = await AuthHelper.getAccessToken()

  const { status, uri } = await files.download(
    `${host}/pdf/ketentuan-dan-kebijakan-privasi/agreement/${encodeURIComponent(id)}`,
    name,
    { headers: { Authorization: `Bearer ${token}`, token }, onProgress },
  )
  if (status !== 200) {
    // The server's refusal has been written in the file's place.
    await files.remove(uri).catch(() => {})
    throw new Error(String(status))
  }
  if (isAndroid && !(await files.saveToDownloads(uri, name, 'application/pdf'))) {
    throw new Error('Dokumen tidak dapat disimpan')
  }
  return uri
}
