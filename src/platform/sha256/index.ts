import * as Crypto from 'expo-crypto'

/** The SHA-256 digest of `text`, written in lower-case hexadecimal. */
export const sha256 = (text: string): Promise<string> =>
  Crypto.digestStringAsync(Crypto.CryptoDigestAlgorithm.SHA256, text)
