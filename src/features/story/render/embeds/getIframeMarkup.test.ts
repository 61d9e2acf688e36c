import { getIframeHeight, getIframeMarkup } from './getIframeMarkup'

test.each([
  [
    { src: 'https://a.test/x?a=1&b=2', width: 300 },
    '<iframe src="https://a.test/x?a=1&amp;b=2" width="300" />',
  ],
  [
    { title: '"><script>', src: '//a.test' },
    '<iframe src="https://a.test" title="&quot;&gt;&lt;script&gt;" />',
  ],
  [
    { src: 'http://a.test', onload: 'x()', ONERROR: 'x()', srcdoc: 'x', SrcDoc: 'x', 'a b': 1 },
    '<iframe src="http://a.test" />',
  ],
  [{ src: 'http://a.test', style: { toString: 1 }, name: null }, '<iframe src="http://a.test" />'],
  [{ src: 'javascript:alert(1)' }, undefined],
  [{ src: ' javascript://a.test' }, undefined],
  [{ src: 'data:text/html,x' }, undefined],
  [{ src: '/x' }, undefined],
  [{ src: ['https://a.test'] }, undefined],
  [{}, undefined],
])('%j gives %s', (attributes, markup) => {
  expect(getIframeMarkup(attributes)).toBe(markup)
})

test.each([
  ['250px', 250],
  [320.5, 320.5],
  ['1e300', 10_000],
  ['auto', undefined],
  ['', undefined],
  [0, undefined],
  [-5, undefined],
  [{}, undefined],
])('the height %j is read as %s', (height, expected) => {
  expect(getIframeHeight({ height })).toBe(expected)
})
