import { settings } from '@/settings'
import { isStaff } from './isStaff'

const domain = settings.STAFF_EMAIL_DOMAIN

test.each([
  [`tim@${domain}`, true],
  [`tim@${domain}.palsu.example`, false],
  [`tim@bukan${domain}`, false],
  [null, false],
])('%s is staff: %s', (email, expected) => expect(isStaff({ email })).toBe(expected))
