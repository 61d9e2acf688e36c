const { AndroidConfig, withStringsXml } = require('expo/config-plugins')

const texts = {
  // The dialog in which OneSignal offers to open the phone's settings if the reader has denied notifications.
  permission_not_available_title: 'Notifikasi Tidak Aktif',
  permission_not_available_message: 'Aktifkan notifikasi lorvanta di pengaturan handphone kamu.',
  permission_not_available_open_settings_option: 'Pengaturan',
  // What React Native lets screen readers say after a label, for the roles and states that the app uses. "Link" and
  // "Tab" are the same in Indonesian.
  alert_description: 'Pemberitahuan',
  imagebutton_description: 'Tombol gambar',
  menuitem_description: 'Item menu',
  progressbar_description: 'Indikator progres',
  state_busy_description: 'sedang memuat',
  state_unselected_description: 'tidak dipilih',
}

/**
 * Translates texts of libraries that have no Indonesian version. A string of the app replaces a library's string of the
 * same name.
 */
module.exports = config =>
  withStringsXml(config, project => {
    const items = Object.entries(texts).map(([name, _]) => ({ $: { name }, _ }))
    project.modResults = AndroidConfig.Strings.setStringItem(items, project.modResults)
    return project
  })
