/**
 * Texts for arranging channels, registered as `header-management`, so a lookup reads
 * `header-management:title` and not the name of this constant.
 */
export const headerManagement = {
  'label.less-than-three-warning': 'Silakan pilih minimal tiga kanal',
  'label.modify-item-bottom-add': 'Tap (+) untuk tambah kanal.',
  'label.modify-item-top-arrange': 'Geser (=) untuk atur urutan.',
  'label.modify-item-top-delete': 'Tap (—) untuk hapus kanal.',
  title: 'Pengaturan Kanal',
  'tooltip.label': 'Susun kanal yang kamu suka',
}
