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
])('a press on %j has the right event', (entry, event) => {
  expect(clickEvent(entry)).toEqual(event)
})

test('each row is tracked once, when it is first visible', () => {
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
