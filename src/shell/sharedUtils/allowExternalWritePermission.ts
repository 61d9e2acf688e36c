import { device } from '@/platform/device'
import { dialogs } from '@/platform/dialogs'
import { permissions } from '@/platform/permissions'

/** Whether a download may be saved. Newer systems let every app save into its own place. */
export async function allowExternalWritePermission() {
  if (device.systemName === 'ios' || device.apiLevel > 29) return true
  try {
    if ((await permissions.check('storage')) === 'granted') return true
    const answer = await permissions.request('storage', {
      title: 'PDF Store Permission',
      message: 'Lorvanta needs access to Storage data in your phone to save the PDF',
      buttonPositive: 'Yes',
    })
    return answer === 'granted'
  } catch (error) {
    dialogs.alert(`Write permission error. Error:  ${error}`)
    return false
  }
}
