import type { Draft } from '@/core/data/types'
import { rewriteJson } from '@/testing/rewriteJson'
import type { DraftUpdate } from '../rules/draftInputs'
import { containsText } from './compareTexts'

const paragraph = (...texts: string[]) => ({
  object: 'block',
  type: 'paragraph',
  data: {},
  nodes: texts.map(text => ({ object: 'text', leaves: [{ text, marks: [] }] })),
})
const picture = (id: string) => ({ type: 'image', data: { image: { id, title: '' } }, nodes: [] })
const storyOf = (...nodes: object[]) => JSON.stringify({ document: { nodes } })

const typed = [paragraph('Kereta terlambat.'), picture('m1')]

test.each([
  [
    'a sentence added at the end',
    [paragraph('Kereta terlambat. Lalu hujan.'), picture('m1')],
    true,
  ],
  ['a sentence added at the start', [paragraph('Hujan. Kereta terlambat.'), picture('m1')], true],
  ['one word made bold', [paragraph('Kereta ', 'terlambat', '.'), picture('m1')], true],
  ['one word replaced', [paragraph('Kereta datang.'), picture('m1')], false],
  ['the picture replaced', [paragraph('Kereta terlambat.'), picture('m2')], false],
])('whether the typed text is found in a newer version with %s', (_name, newer, hasAll) => {
  const document = rewriteJson(storyOf(...newer))
  const draft = { document: { document }, leadText: '' } as Draft
  expect(containsText(draft, { content: storyOf(...typed), leadText: '' } as DraftUpdate)).toBe(
    hasAll,
  )
})

test.each([
  ['a short line that is only a part of another one', ['kelapa'], ['santan kelapa'], false],
  ['a line that occurs only once', ['Air', 'Air'], ['Air', 'Gula'], false],
  [
    'a refrain that occurs only once',
    ['Pulang ke kampung halaman', 'Pulang ke kampung halaman'],
    ['Pulang ke kampung halaman', 'Gula'],
    false,
  ],
  [
    'only the end of a line that was pasted with a line separator',
    ['Gula\u2028Garam'],
    ['Garam'],
    false,
  ],
  ['a short line with a full stop', ['Air'], ['Gula', 'Air.'], true],
  ['a continued sentence', ['Kereta datang terlambat'], ['Kereta datang terlambat lagi'], true],
  [
    'an unfinished sentence that was continued',
    ['Kami naik kereta, lalu'],
    ['Kami naik kereta, lalu bus'],
    true,
  ],
  [
    'a short quotation that was continued',
    ['“Saya pulang.”'],
    ['“Saya pulang.” Lalu ia pergi.'],
    true,
  ],
  [
    'a full stop in place of the space that a phone keyboard has added',
    ['Di rumah nenek '],
    ['Di rumah nenek.'],
    true,
  ],
  [
    'a short item that is a part of another one',
    ['Gula, garam, air, kelapa'],
    ['Gula, garam, air, santan kelapa'],
    false,
  ],
  ['a number that is a part of a larger one', ['1.000'], ['1.000.000'], false],
])('whether typed lines are found in a newer version with %s', (_name, lines, newer, hasAll) => {
  const [content, document] = [lines, newer].map(each =>
    storyOf(...each.map(line => paragraph(line))),
  )
  expect(containsText({ document: { document } } as Draft, { content } as DraftUpdate)).toBe(hasAll)
})

test('a text of 100,000 words is compared within a few seconds', () => {
  const lines = Array.from({ length: 25_000 }, (_, index) =>
    paragraph(`Kereta ${index} datang lagi.`),
  )
  const content = storyOf(...lines)
  const start = performance.now()
  const draft = { document: { document: content } } as Draft
  expect(containsText(draft, { content } as DraftUpdate)).toBe(true)
  expect(performance.now() - start).toBeLessThan(4000)
})
