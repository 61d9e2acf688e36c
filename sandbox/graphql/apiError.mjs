/** An error in the form of the content API: the app reads both the message and the extensions. */
export class ApiError extends Error {
  constructor(message, extensions = {}) {
    super(message)
    this.extensions = { code: 'Unknown', message, ...extensions }
  }
}

export const notFound = what =>
  new ApiError(`NotFound: ${what} not found`, { code: 'NotFound', message: `${what} not found` })

export const unauthenticated = tokenStatus =>
  new ApiError('Unauthenticated: login required', {
    code: 'Unauthenticated',
    message: 'login required',
    ...(tokenStatus && { token_status: tokenStatus }),
  })

export const internal = message =>
  new ApiError(message, {
    code: 'Internal',
    message: message.replace(/^.*desc = |^Internal: /, ''),
  })
