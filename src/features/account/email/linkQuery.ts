export const MEMBER_TOKEN = 'publisher-member-invitation-token'
export const CONTRIBUTOR_TOKEN = 'publisher-contributor-invitation-token'

/**
 * Parses a link's query, with or without the leading "?". Returns a function that reads the value of a key. It returns
 * undefined if the value is empty, or if the key appears twice.
 */
export function readLinkQuery(query: unknown) {
  const values = new URLSearchParams(typeof query === 'string' ? query.replace(/^\?/, '') : '')
  return (key: string) => {
    const [value, ...more] = values.getAll(key)
    return value && more.length === 0 ? value : undefined
  }
}

export const emailQuery = (email: string) => `email=${encodeURIComponent(email)}`
