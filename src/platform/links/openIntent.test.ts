import { openIntent } from './openIntent'

const fallback = 'S.browser_fallback_url=https%3A%2F%2Fpeta.id%2Fa%3Fb%3D1;'

test('an intent link without package and fallback fails', async () => {
  const open = jest.fn().mockRejectedValue(new Error('No app'))
  await expect(openIntent('intent:#Intent;action=x;end', open)).rejects.toThrow('No app')
  expect(open).toHaveBeenCalledTimes(1)
})

test.each([
  ['the app', ['peta:'], fallback, 'peta://tempat/1?z=2'],
  ['the fallback URL', [], fallback, 'https://peta.id/a?b=1'],
  [
    'the store, if the fallback is a script',
    [],
    'S.browser_fallback_url=javascript%3Aa;',
    'market://details?id=id.peta',
  ],
])('an intent link opens %s', async (_, apps, extras, expected) => {
  const opened: string[] = []
  await openIntent(
    `intent://tempat/1?z=2#Intent;scheme=peta;package=id.peta;${extras}end`,
    async url => {
      const isKnown = [...apps, 'https:', 'market:'].some(scheme => url.startsWith(scheme))
      if (!isKnown) throw new Error('No app')
      opened.push(url)
    },
  )
  expect(opened).toEqual([expected])
})
