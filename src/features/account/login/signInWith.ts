import { appleSignIn } from '@/platform/appleSignIn'
import { facebook } from '@/platform/facebook'
import { googleSignIn } from '@/platform/googleSignIn'
import type { Provider, ProviderProof } from './requestSession'

/** Each function opens a provider's login. It resolves to null if the user cancels, and rejects on a failure. */
export const signInWith: Record<Provider, () => Promise<ProviderProof | null>> = {
  async google() {
    const token = await googleSignIn.signIn().catch(error => {
      signOutOfGoogle()
      throw error
    })
    if (token) return { code: token, id_token: token }
    signOutOfGoogle()
    return null
  },

  async apple() {
    const credential = await appleSignIn.signIn()
    return credential && { code: credential.authorizationCode, name: credential.fullName }
  },

  async facebook() {
    const token = await facebook.login(['email', 'public_profile']).catch(() => '')
    if (token === null) return null
    // Only the account service needs the token. As long as the SDK has it, it rejects a login with another account.
    facebook.logout()
    if (token) return { code: token }
    throw new Error('Facebook gave no token')
  },
}

/** Without this the next Google login would use the same account again, and the user couldn't choose another one. */
export function signOutOfGoogle() {
  googleSignIn.signOut().catch(() => {})
}
