import { markVerified } from './ownEmails'

const backup = { email: 'Cadangan@surel.id', verifiedAt: null, createdAt: '' }
const user = { email: 'utama@surel.id', emails: [backup] } as Parameters<typeof markVerified>[0]

test('markVerified changes only the given address, and ignores its case', () => {
  expect(markVerified(user, 'UTAMA@surel.id')).toEqual({ emailVerified: true })
  expect(markVerified(user, 'cadangan@surel.id')).toEqual({
    emails: [{ ...backup, verifiedAt: expect.any(String) }],
  })
})
