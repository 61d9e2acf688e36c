import { Text } from 'react-native'
import { type FeedElement, type InjectedElement, mergeFeedRows } from './mergeFeedRows'

const card = (name: string) => (<Text key={name}>{name}</Text>) as unknown as FeedElement
const at = (position: number, name: string): InjectedElement => [position, card(name)]

test.each<[string, InjectedElement[], string]>([
  ['ABC', [at(0, 'X'), at(2, 'Y')], 'XAYBC'],
  ['ABC', [at(0, 'X'), at(2, 'Y'), at(5, 'Z'), at(6, '?')], 'XAYBCZ'],
  ['ABC', [at(0, 'X'), at(2, 'Y'), at(6, '?')], 'XAYBC'],
  ['ABCD', [at(3, '?'), at(3, 'Y')], 'ABCYD'],
  ['', [at(0, 'X'), at(1, '?')], 'X'],
  ['', [], ''],
])('the feed "%s" with the compartments %j', (feed, injected, rows) => {
  const merged = mergeFeedRows([...feed].map(card), injected)
  expect(merged.map(({ element }) => element.key).join('')).toBe(rows)
  expect(merged.filter(({ type }) => type === 'feed')).toHaveLength(feed.length)
})
