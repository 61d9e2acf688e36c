import * as firstKit from '@/uikit'
import * as kit from '.'

it('exports nothing that is undefined', () => {
  expect(Object.values(kit)).not.toContain(undefined)
})

it('resolves pictures through its own manifest', () => {
  const arguments_ = [() => null, undefined, 'https://cdn.app.test/image/upload'] as const
  const { getUrl, getStyles } = new kit.default('/v3/', ...arguments_)
  expect(getUrl('assets/icons-mobile/bell.png')).toMatch(
    /^\/v3\/assets\/icons-mobile\/bell-[\da-f]{32}\.png$/,
  )
  expect(getUrl('assets/logos/no-content.png')).toBe('/v3/notfound')
  expect(getStyles()).toEqual([])
  expect(kit.UikitContext).not.toBe(firstKit.UikitContext)
})
