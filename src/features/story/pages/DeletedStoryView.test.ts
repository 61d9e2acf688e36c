import { describeDeletion } from './DeletedStoryView'

const deletedAt = '2026-12-26T06:08:00Z'

test.each([
  [
    { deleterType: 'AUTHOR', deletedBy: { name: 'Ratna' } },
    'Konten ini telah dihapus oleh Penulis (Ratna) atas keinginan sendiri pada 26 Desember 2026 13:08',
  ],
  [
    { deleterType: 'PUBLISHER_WRITER', deletedBy: null },
    'Konten ini telah dihapus oleh Tim Editor - pada 26 Desember 2026 13:08',
  ],
  [
    { deleterType: 'INTERNAL_LORVANTA', deletedBy: null },
    'Konten ini telah dihapus oleh Tim lorvanta pada 26 Desember 2026 13:08 karena melanggar ',
  ],
  [{ deleterType: 'EMPTY', deletedBy: null }, '-'],
])('the notice for a story deleted by %j names who deleted it', (deletionInfo, text) => {
  const story = { deletionInfo, deletedAt, publisher: null }
  expect(describeDeletion(story as Parameters<typeof describeDeletion>[0])).toBe(text)
})
