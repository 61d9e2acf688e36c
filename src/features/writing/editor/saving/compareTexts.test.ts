import type { Draft } from '@/core/data/types'
import type { DraftUpdate } from '../rules/draftInputs'
import { containsText } from './compareTexts'

const paragraph = (...texts: string[]) => ({
  type: 'paragraph',
  data: {},
  nodes: texts.map(text => ({ object: 'text', leaves: [{ text, marks: [] }] })),
})
const picture = (id: string) => ({ type: 'image', data: { image: { id } }, nodes: [] })
const storyOf = (...nodes: object[]) => JSON.stringify({ document: { nodes } })

const typed = [paragraph('Kereta terlambat.'), picture('m1')]

test.each([
  ['more after it', [paragraph('Kereta terlambat. Lalu hujan.'), picture('m1')], true],
  ['another sentence before it', [paragraph('Hujan. Kereta terlambat.'), picture('m1')], true],
  ['one word bold', [paragraph('Kereta ', 'terlambat', '.'), picture('m1')], true],
  ['another word', [paragraph('Kereta datang.'), picture('m1')], false],
  ['another picture', [paragraph('Kereta terlambat.'), picture('m2')], false],
])('a newer text with %s', (_name, newer, hasAll) => {
  const draft = { document: { document: storyOf(...newer) }, leadText: '' } as Draft
  expect(containsText(draft, { content: storyOf(...typed), leadText: '' } as DraftUpdate)).toBe(
    hasAll,
  )
})
