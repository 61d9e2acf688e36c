/**
 * Texts under `channel:`, where `{{title}}` is filled from the values of the call.
 */
export const channel = {
  feed: 'Feed',
  'newest-with-title': 'Terbaru di {{title}}',
}
