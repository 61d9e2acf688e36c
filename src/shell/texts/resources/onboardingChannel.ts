/**
 * Texts for choosing channels, under `onboarding-channel:`, with the minimum of 3 written as fixed
 * text.
 */
export const onboardingChannel = {
  'button.label': 'Pilih minimal 3 kanal',
  desc: 'Bantu kami mengenal preferensi anda lebih jauh',
  footer: 'Anda dapat mengatur ulang pilihan di halaman pengaturan notifikasi',
  title: 'Pilih Kanal',
}
