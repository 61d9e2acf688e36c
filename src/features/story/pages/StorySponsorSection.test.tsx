import { render, screen } from '@testing-library/react-native'
import type { Sponsor } from '@/core/data/types'
import { type TrackingPart, TrackingRoot } from '@/tracking/layer'
import type { KitLinkProps } from '@/uikit'
import NativeUIKit, { UikitProvider } from '@/uikit2'
import { StorySponsorSection } from './StorySponsorSection'

let opened: string | undefined
function Link({ to, children }: KitLinkProps) {
  opened = to
  return children
}
const kit = new NativeUIKit('', Link, undefined, 'https://cdn.lorvanta.example/image/upload')

function renderSection(sponsor: Partial<Sponsor>) {
  opened = undefined
  const sent: TrackingPart[] = []
  render(
    <TrackingRoot send={event => sent.push(event)}>
      <UikitProvider value={kit}>
        <StorySponsorSection
          sponsor={{ label: 'CUSTOM', description: 'Bersama', ...sponsor } as Sponsor}
          trackingContext={{ story_id: 's1' }}
        />
      </UikitProvider>
    </TrackingRoot>,
  )
  return sent
}

test.each([
  ['https://toko.test/?a=1&b=2', 'https://toko.test/?a=1&b=2'],
  ['toko.test/?u=https://lain.test&b=2', 'https://toko.test/?u=https://lain.test&b=2'],
])('the browser opens the whole URL %s', (url, target) => {
  renderSection({ url })
  const [path, query] = opened?.split('?') ?? []
  expect(path).toBe('/browser')
  expect([...new URLSearchParams(query)]).toEqual([['url', target]])
})

test('a sponsor without a URL has no link, but still sends its view event', () => {
  const sent = renderSection({ url: null })
  expect(screen.getByText('Bersama')).toBeTruthy()
  expect(opened).toBeUndefined()
  expect(sent).toEqual([{ name: 'scroll_view_sponsored', context: { url: '-', story_id: 's1' } }])
})
