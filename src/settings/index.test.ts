test('if `EXPO_PUBLIC_LORVANTA_VMAP_XML` is empty, the ad schedule is on the host of the assets', () => {
  process.env.EXPO_PUBLIC_CDN_HOST = 'https://assets.test'
  process.env.EXPO_PUBLIC_LORVANTA_VMAP_XML = ''
  const { settings } = require('.') as typeof import('.')
  expect(settings.PUBLIC_LORVANTA_VMAP_XML).toBe('https://assets.test/dist/lrv-ads/apps-vmap.xml')
})
