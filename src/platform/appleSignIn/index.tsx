import {
  AppleAuthenticationButton,
  AppleAuthenticationButtonStyle,
  AppleAuthenticationButtonType,
  AppleAuthenticationScope,
  signInAsync,
} from 'expo-apple-authentication'
import { Platform } from 'react-native'
import type { AppleSignIn, AppleSignInButtonProps } from './types'

export * from './types'

export const appleSignIn: AppleSignIn = {
  isSupported: Platform.OS === 'ios',
  async signIn() {
    const { FULL_NAME, EMAIL } = AppleAuthenticationScope
    try {
      const credential = await signInAsync({ requestedScopes: [FULL_NAME, EMAIL] })
      if (!credential.authorizationCode) return null
      const { givenName, familyName } = credential.fullName ?? {}
      return {
        authorizationCode: credential.authorizationCode,
        email: credential.email ?? undefined,
        fullName: [givenName, familyName].filter(Boolean).join(' ') || undefined,
      }
    } catch (error) {
      if ((error as { code?: string }).code === 'ERR_REQUEST_CANCELED') return null
      throw error
    }
  },
}

export function AppleSignInButton({ onPress, style }: AppleSignInButtonProps) {
  if (!appleSignIn.isSupported) return null
  return (
    <AppleAuthenticationButton
      buttonType={AppleAuthenticationButtonType.SIGN_IN}
      buttonStyle={AppleAuthenticationButtonStyle.BLACK}
      onPress={onPress}
      style={style}
    />
  )
}
