import { Refusal, unauthenticated } from './refusal.mjs'

/** The signed-in reader. Without one it throws the error that makes the app refresh its token or open the login. */
export function readerIn({ reader, tokenStatus }) {
  if (!reader) throw unauthenticated(tokenStatus)
  return reader
}

/** For operations that require the agreement to the terms, too. */
export function agreedReaderIn(context) {
  const reader = readerIn(context)
  if (reader.userTermsAndConditionsAgreement.status !== 'AGREED') {
    throw new Refusal('PermissionDenied: require terms and conditions agreement', {
      code: 'PermissionDenied',
      message: 'require terms and conditions agreement',
    })
  }
  return reader
}

/** An error of the account operations. The app translates the short English message in the extensions. */
export const problem = message =>
  new Refusal(`rpc error: code = Unknown desc = ${message}`, { code: 'Unknown', message })
