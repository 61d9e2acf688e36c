import { GoogleSignin } from '@react-native-google-signin/google-signin'
import { settings } from '@/settings'
import type { GoogleSignIn } from './types'

export * from './types'

const scopes = ['userinfo.email', 'userinfo.profile', 'plus.login', 'plus.me'].map(
  scope => `https://www.googleapis.com/auth/${scope}`,
)

export const googleSignIn: GoogleSignIn = {
  isAvailable: () =>
    GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: false }).catch(() => false),
  async signIn() {
    // Without the client id the reader could choose an account, but would get no token.
    if (!settings.GOOGLE_WEB_CLIENT_ID) throw new Error('Signing in with Google is off')
    configure()
    await GoogleSignin.hasPlayServices()
    const { data } = await GoogleSignin.signIn()
    return data?.idToken ?? null
  },
  async signOut() {
    if (!GoogleSignin.getCurrentUser()) return
    configure()
    await GoogleSignin.signOut()
  },
}

/**
 * The library stores the signed-in account, but not this configuration. After a restart of the app `signOut` would fail
 * without it.
 */
const configure = () =>
  GoogleSignin.configure({ scopes, webClientId: settings.GOOGLE_WEB_CLIENT_ID })
