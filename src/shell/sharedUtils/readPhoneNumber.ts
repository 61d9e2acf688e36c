export interface PhoneNumber {
  /** With the country code, in the format that all services need. */
  e164: string
  /** Without the leading 0. */
  national: string
  /** Whether it is a mobile number, which verification codes can be sent to. */
  isValid: boolean
}

const mobile = /^8[1-35-9]\d{7,10}$/

/** Parses an Indonesian phone number in the usual notations. Null if the text isn't a number. */
export function readPhoneNumber(text: string): PhoneNumber | null {
  const [, national] = /^(?:\+62|62(?=8)|0)?([1-9]\d+)$/.exec(text.replace(/[\s().-]/g, '')) ?? []
  return national ? { e164: `+62${national}`, national, isValid: mobile.test(national) } : null
}
