/*
 * Checks `removeEarlierPages` on a stack in which two pages show the same topic, with another
 * topic and a story between them.
 */
import type { NavigationState } from '@react-navigation/native'
import { removeEarlierPages } from './removeEarlierPages'

const topic = (key: string, slug: string) => ({ key, name: 'TopicDetail', params: { slug } })
/**
 * The story has the same slug as the topic, so it stays only because its route name differs.
 */
const story = { key: 'story', name: 'DetailStory', params: { slug: 'garam' } }
const routes = [topic('old', 'garam'), topic('other', 'film'), story, topic('new', 'garam')]
const state = { index: 3, routes } as NavigationState

test('only the earlier pages of the same topic are removed', () => {
  expect(removeEarlierPages(state, 'new', 'garam')).toEqual({ index: 2, routes: routes.slice(1) })
})

test('a page that isn’t on top removes nothing', () => {
  expect(removeEarlierPages(state, 'old', 'garam')).toBe(state)
})
