import * as Crypto from 'expo-crypto'

/** Version 4, with 36 lower-case characters. */
export const randomUUID = (): string => Crypto.randomUUID()
