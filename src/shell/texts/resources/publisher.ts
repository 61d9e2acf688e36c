/**
 * Texts under `publisher:`, whose two invitations take the name from differently named values,
 * `publisherName` in one and `publisher` in the other.
 */
export const publisher = {
  'empty-feed.content': 'Belum ada konten',
  'invite-owner': 'Undang pemilik',
  'publisher-invitation-confirmation':
    '<0>Apakah kamu yakin menerima undangan untuk menjadi </0><1>{{type}}</1> <2>{{publisherName}}</2><3>?</3>',
  'publisher-member-invitation-confirmation':
    '<0>Apakah Anda yakin menerima undangan untuk menjadi member</0> <1>{{publisher}}</1><2>?</2>',
}
