import type { TrackingPart } from '@/tracking/layer'
import type { MenuEntry } from './menuEntries'
import { clickEvent, createRowReporter } from './menuEvents'

test.each<[MenuEntry, TrackingPart]>([
  [
    { name: 'Karir' },
    {
      name: 'click_menu',
      context: { menu_name: 'karir', menu_label: 'non_label', red_dot: 'no' },
    },
  ],
  [
    {
      name: 'Piala',
      label: 'NEW',
      redDot: true,
      tracker: { clickEventName: 'click_premium_topic', context: { object_position: 1 } },
    },
    {
      name: 'click_premium_topic',
      context: { menu_name: 'piala', menu_label: 'baru', red_dot: 'yes', object_position: 1 },
    },
  ],
])('a tap on %j is told', (entry, event) => {
  expect(clickEvent(entry)).toEqual(event)
})

test('a row is reported when the reader first sees its name', () => {
  const sent: unknown[] = []
  const report = createRowReporter(
    event => sent.push(event.context?.menu_name),
    (name: string | null) => (name ? { name } : undefined),
  )
  const see = (...names: (string | null)[]) =>
    report({ viewableItems: names.map(item => ({ item })) })
  see('Login', null, 'Opini & Cerita')
  see('Opini & Cerita', 'News', 'Opini & Cerita')
  expect(sent).toEqual(['login', 'opini & cerita', 'news'])
})
