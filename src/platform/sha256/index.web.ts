import { digest } from './digest'

export async function sha256(text: string) {
  const bytes = new TextEncoder().encode(text)
  if (!crypto.subtle) return digest(bytes)
  const result = new Uint8Array(await crypto.subtle.digest('SHA-256', bytes))
  return Array.from(result, byte => byte.toString(16).padStart(2, '0')).join('')
}
