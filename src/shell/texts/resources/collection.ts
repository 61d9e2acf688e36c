/**
 * Texts about subscribing to, listing and sharing collections, looked up as `collection:` plus the
 * key. Texts with numbered tags such as `<0>` are meant for `Trans`, which puts an element in
 * place of each number, while `t` would return the tags as part of the text. The keys ending in
 * `-title` and `-content` hold similar wording without tags, for plain `t`. `count.content.list`
 * has no `_plural` partner, so a count of 1 and a count of 5 use the same text.
 */
export const collection = {
  'carousel-see-more': 'Lihat lainnya',
  'catalog-option-all': 'Semua',
  'catalog-option-premium': 'Premium',
  'confirm-unsubscribe-collection-app':
    '<0>Yakiin?</0><1>Kamu bakal ketinggalan konten penting tanpa notifikasi, lho.</1>',
  'confirm-unsubscribe-collection-app-content':
    'Kamu bakal ketinggalan konten penting tanpa notifikasi, lho.',
  'confirm-unsubscribe-collection-app-title': 'Yakiin?',
  'confirm-unsubscribe-collection-www':
    '<0>Unsubscribe Yakiin?</0><1>Kamu bakal ketinggalan konten penting tanpa notifikasi, lho.</1>',
  'content.list': 'Daftar Konten',
  'count.content.list': '{{count}} Konten',
  'feature-description': 'Konten eksklusif dari kreator pilihan lorvanta',
  'featured-story': 'Konten Pilihan',
  'has-subscribed-collection-app':
    '<0>Whoops</0><1>Kamu sudah mensubscribe collection ini sebelumnya.</1>',
  'lorvanta-plus-description':
    'Kumpulan berita lengkap dan mendalam dari satu topik dengan cover keren',
  'no-related-stories': 'Belum ada konten terkait',
  'picked-story': '{{count}} Konten Pilihan',
  share: 'Bagikan Koleksi Ini',
  'success-subscribe-collection-app':
    '<0>Yeay, kamu berhasil!</0><1>Kamu bakal terima notifikasi tiap ada konten baru.</1>',
  'success-subscribe-collection-app-content': 'Kamu bakal terima notifikasi tiap ada story baru.',
  'success-subscribe-collection-app-title': 'Yeay, kamu berhasil!',
  'success-subscribe-collection-www':
    '<0>Yeay, kamu berhasil!</0><1>Unduh aplikasi lorvanta untuk dapat notifikasi ketika ada konten baru.</1>',
}
