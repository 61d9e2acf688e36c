import { Header } from '@/core/data/store'
import { settings } from '@/settings'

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

/** The account service has said no, as it does to a wrong password. All other failures may pass. */
export class LoginRefusal extends Error {}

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
  const response = await fetch(settings.PUBLIC_AUTH_API_HOST + path, {
    method: 'POST',
    headers: { ...headers, 'Content-Type': Header.ContentType.JSON },
    body: JSON.stringify(body),
  })
  if (response.status === INACTIVE_STATUS) throw new Error(INACTIVE_ACCOUNT)
  const reply = (await response.json()) as (LoginSession & { message?: string }) | null
  if (response.status >= 400 && response.status < 500) throw new LoginRefusal(reply?.message)
  if (!reply?.access_token || !reply.refresh_token) throw new Error(reply?.message)
  return reply
}
