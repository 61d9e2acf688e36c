/**
 * Texts under `topic:`, none with placeholders, so the key alone is enough.
 */
export const topic = {
  'picked-topic': 'Topik Pilihan',
  pin: 'Pin',
  'related-topic': 'Topik Terkait',
  'remove-pin': 'Unpin',
}
