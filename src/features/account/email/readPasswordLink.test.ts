import { CONTRIBUTOR_TOKEN, MEMBER_TOKEN } from './linkQuery'
import { readPasswordLink } from './readPasswordLink'

const both = `${MEMBER_TOKEN}=m&${CONTRIBUTOR_TOKEN}=c`

test.each([
  ['?email=a%2Bb%40c.id&token=t', { flow: 'REGULAR_FLOW', email: 'a+b@c.id', token: 't' }],
  [`${MEMBER_TOKEN}=m`, { flow: 'PUBLISHER_MEMBER_FLOW', token: 'm', type: 'READER' }],
  [both, { flow: 'PUBLISHER_MEMBER_FLOW', token: 'm', type: 'WRITER' }],
  [`email=a&token=t&${both}`, null],
  [`email=a&${MEMBER_TOKEN}=m`, null],
  ['email=a&token=t&token=u', null],
  [undefined, null],
])('readPasswordLink(%s)', (query, link) => {
  expect(readPasswordLink(query)).toEqual(link)
})
