import { ApiError, unauthenticated } from './apiError.mjs'

/** The signed-in reader. Without one it throws the error that makes the app refresh its token or open the login. */
export function requireReader({ reader, tokenStatus }) {
  if (!reader) throw unauthenticated(tokenStatus)
  return reader
}

/** Returns the signed-in reader, for operations that also require the agreement to the terms. */
export function requireAgreedReader(context) {
  const reader = requireReader(context)
  if (reader.userTermsAndConditionsAgreement.status !== 'AGREED') {
    throw new ApiError('PermissionDenied: require terms and conditions agreement', {
      code: 'PermissionDenied',
      message: 'require terms and conditions agreement',
    })
  }
  return reader
}

/** An error of the account operations. The app translates the short English message in the extensions. */
export const accountError = message =>
  new ApiError(`rpc error: code = Unknown desc = ${message}`, { code: 'Unknown', message })
