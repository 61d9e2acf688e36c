import { renderHook } from '@testing-library/react-native'
import type { Summary } from '@/core/data/types'
import { summaryFragment } from '@/core/records/summary'
import { completeRecord } from '@/testing/completeRecord'
import { getCompartmentPath } from './CommonCompartmentFooter'
import { useGetSummary } from './useGetSummary'

test.each([
  ['running-news', '/breakingnews/x'],
  ['lorvantaplus', '/lorvanta-plus/x'],
  ['lorvantaplus-category', '/lorvanta-plus/kategori/x'],
  ['topic', '/topic/x'],
  ['channel', '/channel/x'],
  ['ugc', '/opini-cerita'],
  ['video-story', '/video-story'],
  ['audio-story', '/audio-story'],
  ['else', undefined],
])('the footer of a %s section leads to %s', (type, path) => {
  expect(getCompartmentPath(type, 'x')).toBe(path)
})

const summary = (fields: object) => completeRecord<Summary>(summaryFragment, fields)
const generated = { generatedSummaryDocument: { type: 'MARKDOWN', document: '- mesin' } }
const revised = { revisedSummaryDocument: { type: 'RAW', document: 'redaksi' } }
const times = { generatedAt: '2026-01-05T16:30:00Z', updatedAt: '2026-01-05T18:30:00Z' }
const read = (input: Parameters<typeof useGetSummary>[0]) =>
  renderHook(() => useGetSummary(input)).result.current

test.each([
  [
    'generated',
    { ...generated, ...times },
    undefined,
    '- mesin',
    'markdown',
    /^Rangkuman ini dihasilkan sepenuhnya .* 05 Januari 2026, 23:30 WIB$/,
  ],
  [
    'generated at an unknown time',
    { ...generated, updatedAt: times.updatedAt },
    undefined,
    '- mesin',
    'markdown',
    /06 Januari 2026, 01:30 WIB$/,
  ],
  [
    'revised',
    { ...generated, ...revised, ...times },
    undefined,
    'redaksi',
    'raw',
    /Tim Editorial lorvanta.* 06 Januari 2026, 01:30 WIB$/,
  ],
  [
    'of search results',
    { ...generated, ...times },
    { isSGE: true },
    '- mesin',
    'markdown',
    /^Rangkuman hasil pencarian/,
  ],
])('a summary: %s', (_name, fields, options, content, type, notice) => {
  expect(read({ brief: summary(fields), options })).toEqual({
    content,
    type,
    summaryInfo: expect.stringMatching(notice),
  })
})

test('both summaries are joined without a note, and without a summary the text is empty', () => {
  const [brief, overview] = [summary(generated), summary(revised)]
  expect(read({ brief, overview })).toEqual({
    content: '- mesin\nredaksi',
    type: 'markdown',
    summaryInfo: '',
  })
  expect(read({})).toEqual({ content: '', type: 'raw', summaryInfo: '' })
})
