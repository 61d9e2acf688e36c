import { checkLink } from './checkLink'

const required = 'Field required.'
const notValid = 'URL is not valid.'

test.each([
  ['add', 'sini', 'https://contoh.example/a?b=1 ', 'https://contoh.example/a?b=1', '', ''],
  ['edit', '', 'Https://contoh.example', 'https://contoh.example', '', ''],
  ['add', ' ', '', undefined, required, required],
  ['edit', '', 'http://contoh.example', undefined, '', notValid],
  ['edit', '', 'HTTPS://contoh.example', undefined, '', notValid],
  ['edit', '', 'javascript:alert(1)//https://contoh.example', undefined, '', notValid],
] as const)('in the mode "%s" the text "%s" and the URL "%s" insert %s', (...row) => {
  const [mode, text, url, href, textError, urlError] = row
  expect(checkLink({ text, url }, mode)).toEqual({
    href,
    errors: { text: textError, url: urlError },
  })
})
