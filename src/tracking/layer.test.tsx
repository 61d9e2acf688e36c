import { render } from '@testing-library/react-native'
import {
  mergeTrackingParts,
  Track,
  type Tracking,
  type TrackingPart,
  TrackingRoot,
  useTracking,
  withTracking,
} from './layer'

test.each<[string, TrackingPart, TrackingPart, TrackingPart]>([
  [
    'fields of the inner part override those of the outer part',
    { page: 'home', card: 'header' },
    { card: 'popup' },
    { page: 'home', card: 'popup' },
  ],
  [
    'empty fields override nothing',
    { card: 'header' },
    { card: undefined, page: null },
    { card: 'header' },
  ],
  [
    '`context` is merged key by key',
    { context: { source: 'a', tab: 't' } },
    { context: { source: 'b', keyword: undefined } },
    { context: { source: 'b', tab: 't' } },
  ],
])('%s', (_, outer, inner, merged) => {
  expect(mergeTrackingParts(outer, inner)).toEqual(merged)
})

let click = () => {}

function PlainButton({ tracking }: { id: string; tracking: Tracking }) {
  click = () => tracking.trackEvent({ name: 'click_share' })
  return null
}
const Button = withTracking(PlainButton, ({ id }) => ({ articleId: id }))

function Page({ tab }: { tab: string }) {
  const page = useTracking({ page: 'home', context: { tab } }, { dispatchOnMount: true })
  return (
    <page.Track>
      <Track part={{ card: 'header' }}>
        <Button id="7" />
      </Track>
    </page.Track>
  )
}

test('events and page views are merged with the current parts of the components around them', () => {
  const sent: TrackingPart[] = []
  const tree = (tab: string) => (
    <TrackingRoot send={event => sent.push(event)}>
      <Page tab={tab} />
    </TrackingRoot>
  )
  const screen = render(tree('a'))
  screen.rerender(tree('b'))
  click()
  expect(sent).toEqual([
    { page: 'home', context: { tab: 'a' } },
    { name: 'click_share', page: 'home', card: 'header', articleId: '7', context: { tab: 'b' } },
  ])
})
