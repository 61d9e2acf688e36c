import { Header } from '@/core/data/store'
import { AccountServiceRejection, callAccountService, isRejectedWith } from './accountService'

export type Provider = 'google' | 'apple' | 'facebook'

/** The account service's response to a login. */
export interface LoginSession {
  access_token: string
  refresh_token: string
  expires_at?: string
  /** The login has created the account. */
  is_new_user?: boolean
}

/** A provider's proof of who the user is. */
export interface ProviderProof {
  code: string
  id_token?: string
  name?: string
}

/** The message of the error for an inactive account. */
export const INACTIVE_ACCOUNT = 'INACTIVE ACCOUNT'

const APP_ID = 10001
const INACTIVE_STATUS = 410

export const requestSessionByEmail = (email: string, password: string) =>
  post('/user/login', { app: APP_ID, email, password })

export const requestSessionByProvider = (provider: Provider, proof: ProviderProof) =>
  post(
    `/provider/${provider}/authorize`,
    { app: APP_ID, ...proof },
    { Accept: Header.ContentType.JSON },
  )

async function post(path: string, body: object, headers = {}): Promise<LoginSession> {
  const reply = await callAccountService<LoginSession & { message: string }>(path, body, {
    headers,
  }).catch(failure => {
    throw isRejectedWith(INACTIVE_STATUS, failure) ? new Error(INACTIVE_ACCOUNT) : failure
  })
  const { access_token, refresh_token, message } = reply
  if (access_token && refresh_token) return { ...reply, access_token, refresh_token }
  throw message
    ? new AccountServiceRejection(200, message)
    : new Error('The response to the login has no session')
}
