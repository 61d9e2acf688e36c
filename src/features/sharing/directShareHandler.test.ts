/*
 * Checks that a link gets the medium whether or not it has a query, and keeps one it already has.
 */
import { getContentLink } from './directShareHandler'

test.each([
  ['https://a.example/b', 'https://a.example/b?utm_medium=line'],
  ['https://a.example/b?shareID=1', 'https://a.example/b?shareID=1&utm_medium=line'],
  ['https://a.example/b?utm_medium=wa', 'https://a.example/b?utm_medium=wa'],
])('the link %s is shared to Line as %s', (url, link) => {
  expect(getContentLink(url, 'line')).toBe(link)
})
