import { pageForFrame, readFrameMessage } from './pageScripts'

const frame = {}

test.each([
  ['a text', { source: frame, data: { lorvantaFrame: 'message', value: 'a' } }, true],
  ['another iframe', { source: {}, data: { lorvantaFrame: 'message', value: 'a' } }, false],
  ['an unknown kind', { source: frame, data: { lorvantaFrame: 'run', value: 'a' } }, false],
  ['a value that is no text', { source: frame, data: { lorvantaFrame: 'link', value: {} } }, false],
  ['a link', { source: frame, data: { lorvantaFrame: 'link', value: 'https://a.test' } }, true],
  [
    'a link to a script',
    { source: frame, data: { lorvantaFrame: 'link', value: 'javascript:a' } },
    false,
  ],
  ['a plain text', { source: frame, data: 'a' }, false],
  ['nothing', { source: frame, data: null }, false],
])('only texts and web links from its own iframe are accepted: %s', (_name, event, isAccepted) => {
  expect(readFrameMessage(event, frame)).toBe(isAccepted ? event.data : null)
})

test('a view without an iframe accepts no message', () => {
  const data = { lorvantaFrame: 'message', value: 'a' }
  expect(readFrameMessage({ source: undefined, data }, undefined)).toBeNull()
})

test("scripts are inserted after the opening tags, and their content can't close the script tag", () => {
  const html = '<!DOCTYPE html><html lang="id"><head><title>a</title></head><body>b</body></html>'
  const page = pageForFrame({ html, script: 'var a = "</script><img>"' })
  expect(page).toMatch(/^<!DOCTYPE html><html lang="id"><head><script>/)
  expect(page).toContain('var a = "<\\/script><img>"')
  expect(page).toMatch(/<title>a<\/title><\/head><body>b<\/body><\/html>$/)
  expect(pageForFrame({ html: '<p>a</p>' })).toMatch(/^<!doctype html><script>.*<p>a<\/p>$/s)
})
