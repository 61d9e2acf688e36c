import { AuthHelper, type SessionTracker } from '@/core/data/AuthHelper'
import { device } from '@/platform/device'
import { settings } from '@/settings'
import { downloadPdf } from '@/shell/sharedUtils/downloadPdf'

/** Saves the agreement's PDF where the reader can find it, and returns the file's URI. */
export async function downloadAgreement(
  id: string,
  day: string,
  tracker: SessionTracker,
  onProgress: (progress: number) => void,
) {
  const isAndroid = device.systemName !== 'ios'
  const now = new Date()
  // On Android each file needs a unique name, because the public folder still contains the earlier downloads.
  const suffix = isAndroid ? `-${now.getUTCSeconds()}${now.getUTCMilliseconds()}` : ''
  const name = `kesepakatan-ketentuan-dan-kebijakan-privasi-${day}${suffix}.pdf`
  const host = settings.PUBLIC_TNC_SERVER_HOST || settings.PUBLIC_LORVANTA_HOST
  const token = await AuthHelper.getFreshAccessToken(tracker)

  return downloadPdf(
    `${host}/pdf/ketentuan-dan-kebijakan-privasi/agreement/${encodeURIComponent(id)}`,
    name,
    { headers: { Authorization: `Bearer ${token}`, token }, onProgress },
  )
}
