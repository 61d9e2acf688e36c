export interface PhoneNumber {
  /** With the country's code, as every service wants it. */
  e164: string
  /** Without the leading 0. */
  national: string
  /** Codes go only to mobile numbers. */
  isValid: boolean
}

const mobile = /^8[1-35-9]\d{7,10}$/

/** Reads an Indonesian number as people write it; null for a text that is none. */
export function readPhoneNumber(text: string): PhoneNumber | null {
  const [, national] = /^(?:\+62|62(?=8)|0)?([1-9]\d+)$/.exec(text.replace(/[\s().-]/g, '')) ?? []
  return national ? { e164: `+62${national}`, national, isValid: mobile.test(national) } : null
}
