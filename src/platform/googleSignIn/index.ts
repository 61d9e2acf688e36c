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
    GoogleSignin.configure({ scopes, webClientId: settings.GOOGLE_WEB_CLIENT_ID })
    await GoogleSignin.hasPlayServices()
    const { data } = await GoogleSignin.signIn()
    return data?.idToken ?? null
  },
  async signOut() {
    if (GoogleSignin.getCurrentUser()) await GoogleSignin.signOut()
  },
}
