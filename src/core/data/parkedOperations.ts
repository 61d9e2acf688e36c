// Take a request out of its queue before you send it again. When it ends, its entry is removed automatically, and a
// `shift` or `pop` after that would remove another request.

/** Sends the request again with the headers that it had. */
export type ServerDownOperation = () => void

export type UnauthenticatedOperation = [
  /** Sends the request again with this token, or without one if it is empty. */
  resume: (accessToken: string) => void,
  /** Ends the request with the server's first response. */
  reject: (reason: string) => void,
]

/** The page to open in an outage: `Maintenance` if the app status says that the outage is planned. */
export const outage: { page: 'ServerDown' | 'Maintenance' } = { page: 'ServerDown' }

/** Requests that failed because the server is down. The server-down page sends them again, the newest first. */
export const serverDownOperations: ServerDownOperation[] = []

/** Requests that are parked until a login. After it they are sent again, the oldest first. */
export const unauthenticatedOperations: UnauthenticatedOperation[] = []
