import { device } from '@/platform/device'
import { dialogs } from '@/platform/dialogs'
import { permissions } from '@/platform/permissions'

/**
 * Returns whether a download can be saved. Older Android versions need a permission for this, which is requested if
 * necessary.
 */
export async function allowExternalWritePermission() {
  if (device.systemName === 'ios' || device.apiLevel > 29) return true
  try {
    if ((await permissions.check('storage')) === 'granted') return true
    const status = await permissions.request('storage', {
      title: 'PDF Store Permission',
      message: 'Lorvanta needs access to Storage data in your phone to save the PDF',
      buttonPositive: 'Yes',
    })
    return status === 'granted'
  } catch (error) {
    dialogs.alert(`Write permission error. Error:  ${error}`)
    return false
  }
}
