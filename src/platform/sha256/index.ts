import * as Crypto from 'expo-crypto'

/** The digest of a text in lower-case hexadecimal. */
export const sha256 = (text: string): Promise<string> =>
  Crypto.digestStringAsync(Crypto.CryptoDigestAlgorithm.SHA256, text)
