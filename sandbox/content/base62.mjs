const digits = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz'

/** Story slugs end with the id in base 62, and the app decodes the id from the slug. */
export function base62(number) {
  let text = ''
  for (let rest = number; rest > 0; rest = Math.floor(rest / 62)) text = digits[rest % 62] + text
  return text || '0'
}

export const slugOf = (title, id) =>
  `${title
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '')
    .replace(/^(.{60}[^-]*).*$/, '$1')}-${base62(Number(id))}`
