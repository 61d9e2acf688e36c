/**
 * Title and description for notification settings, looked up under `notification-setting:`.
 */
export const notificationSetting = {
  description: 'Dapatkan notifikasi konten terbaru dari kanal favoritmu!',
  title: 'Pengaturan Notifikasi',
}
