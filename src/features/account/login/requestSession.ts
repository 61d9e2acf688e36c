import { Header } from '@/core/data/store'
import { AccountRefusal, askAccountService, isRefusedWith } from './accountService'

export type Provider = 'google' | 'apple' | 'facebook'

/** What the account service answers to a login. */
export interface LoginSession {
  access_token: string
  refresh_token: string
  expires_at?: string
  /** The login has opened the account. */
  is_new_user?: boolean
}

/** What a provider has given to show who the reader is. */
export interface ProviderProof {
  code: string
  id_token?: string
  name?: string
}

/** The message of the failure that an inactive account ends in. */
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
  const reply = await askAccountService<LoginSession & { message: string }>(path, body, {
    headers,
  }).catch(failure => {
    throw isRefusedWith(INACTIVE_STATUS, failure) ? new Error(INACTIVE_ACCOUNT) : failure
  })
  const { access_token, refresh_token, message } = reply
  if (access_token && refresh_token) return { ...reply, access_token, refresh_token }
  throw message
    ? new AccountRefusal(200, message)
    : new Error('The login was answered without a session')
}
