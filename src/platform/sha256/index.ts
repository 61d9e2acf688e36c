import * as Crypto from 'expo-crypto'

export * from './types'

export const sha256 = (text: string): Promise<string> =>
  Crypto.digestStringAsync(Crypto.CryptoDigestAlgorithm.SHA256, text)
