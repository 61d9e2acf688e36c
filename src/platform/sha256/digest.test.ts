import { createHash } from 'node:crypto'
import { digest } from './digest'

test.each([0, 1, 3, 55, 56, 63, 64, 65, 1000])(
  'is the same as the digest of Node for %i bytes',
  length => {
    const text = 'Berita é '.repeat(200).slice(0, length)
    expect(digest(Buffer.from(text))).toBe(createHash('sha256').update(text).digest('hex'))
  },
)
