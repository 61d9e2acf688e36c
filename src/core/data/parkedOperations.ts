// Take an entry out of its queue before you call it: a request that ends also removes its own.

/** Re-sends one request with the headers that it had. */
export type ServerDownOperation = () => void

export type UnauthenticatedOperation = [
  /** Re-sends the request with this token, or without one when the text is empty. */
  resume: (accessToken: string) => void,
  /** Ends the request with the answer that the server first gave. */
  reject: (reason: string) => void,
]

/** Which page explains an outage. The app status says when it is a planned one. */
export const outage: { page: 'ServerDown' | 'Maintenance' } = { page: 'ServerDown' }

/** Requests that failed because the server is down. The server-down page takes the last one first. */
export const serverDownOperations: ServerDownOperation[] = []

/** Requests that need a login first. Login takes the first one first. */
export const unauthenticatedOperations: UnauthenticatedOperation[] = []
