import type { NavigationState } from '@react-navigation/native'
import { withoutEarlierVisits } from './withoutEarlierVisits'

const topic = (key: string, slug: string) => ({ key, name: 'TopicDetail', params: { slug } })
const story = { key: 'story', name: 'DetailStory', params: { slug: 'garam' } }
const routes = [topic('old', 'garam'), topic('other', 'film'), story, topic('new', 'garam')]
const state = { index: 3, routes } as NavigationState

test('the page on top removes only the earlier pages of its own topic', () => {
  expect(withoutEarlierVisits(state, 'new', 'garam')).toEqual({ index: 2, routes: routes.slice(1) })
})

test('a covered page leaves the stack alone', () => {
  expect(withoutEarlierVisits(state, 'old', 'garam')).toBe(state)
})
