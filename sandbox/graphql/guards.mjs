import { Refusal, unauthenticated } from './refusal.mjs'

/** The signed-in reader, or the refusal that makes the app refresh its token or open the login. */
export function readerIn({ reader, tokenStatus }) {
  if (!reader) throw unauthenticated(tokenStatus)
  return reader
}

/** For what needs the agreement to the terms as well. */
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

/** Account screens translate the server's short English text, which stands in the extensions. */
export const problem = message =>
  new Refusal(`rpc error: code = Unknown desc = ${message}`, { code: 'Unknown', message })
