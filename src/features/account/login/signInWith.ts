import { appleSignIn } from '@/platform/appleSignIn'
import { facebook } from '@/platform/facebook'
import { googleSignIn } from '@/platform/googleSignIn'
import type { Provider, ProviderProof } from './requestSession'

/** Ask a provider who the reader is. They give null when the reader turned back or the provider failed. */
export const signInWith: Record<Provider, () => Promise<ProviderProof | null>> = {
  async google() {
    const token = await googleSignIn.signIn().catch(() => null)
    if (token) return { code: token, id_token: token }
    signOutOfGoogle()
    return null
  },

  async apple() {
    const credential = await appleSignIn.signIn().catch(() => null)
    return credential && { code: credential.authorizationCode, name: credential.fullName }
  },

  async facebook() {
    const token = await facebook.login(['email', 'public_profile']).catch(() => '')
    if (token) return { code: token }
    if (token === '') facebook.logout()
    return null
  },
}

/** Otherwise the next attempt would take the same account without asking. */
export function signOutOfGoogle() {
  googleSignIn.signOut().catch(() => {})
}
