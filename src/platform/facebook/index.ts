import { Platform } from 'react-native'
import { randomUUID } from '../randomUUID'
import type { Facebook } from './types'

export * from './types'

let isOn = false

export const facebook: Facebook = {
  start(appId, clientToken) {
    if (!appId || !clientToken) return
    const { Settings } = sdk()
    Settings.setAppID(appId)
    Settings.setClientToken(clientToken)
    Settings.initializeSDK()
    isOn = true
  },
  async login(permissions) {
    if (!isOn) throw new Error('Signing in with Facebook is off')
    const { AccessToken, AuthenticationToken, LoginManager } = sdk()
    const { isCancelled } = await LoginManager.logInWithPermissions(
      permissions,
      'enabled',
      randomUUID(),
    )
    if (isCancelled) return null
    if (Platform.OS === 'ios') {
      const token = await AuthenticationToken.getAuthenticationTokenIOS()
      return token?.authenticationToken ?? ''
    }
    return (await AccessToken.getCurrentAccessToken())?.accessToken ?? ''
  },
  logout() {
    if (isOn) sdk().LoginManager.logOut()
  },
}

/**
 * Calls `require` only when the SDK is used. Without app id and client token its native module would crash the app as
 * soon as it is loaded.
 */
const sdk = () => require('react-native-fbsdk-next') as typeof import('react-native-fbsdk-next')
