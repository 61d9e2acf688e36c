/**
 * Texts that explain premium publishers, looked up under `premium-publisher-modal:`.
 */
export const premiumPublisherModal = {
  desc: 'Publisher ini menyajikan konten premium lorvantaPLUS',
  title: 'Publisher Premium',
}
