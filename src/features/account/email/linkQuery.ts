export const MEMBER_TOKEN = 'publisher-member-invitation-token'
export const CONTRIBUTOR_TOKEN = 'publisher-contributor-invitation-token'

/** Reads a link's query, with or without its "?". A key that is empty or given twice is absent. */
export function readLinkQuery(query: unknown) {
  const values = new URLSearchParams(typeof query === 'string' ? query.replace(/^\?/, '') : '')
  return (key: string) => {
    const [value, ...more] = values.getAll(key)
    return value && more.length === 0 ? value : undefined
  }
}

export const emailQuery = (email: string) => `email=${encodeURIComponent(email)}`
