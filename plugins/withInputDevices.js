const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins')

/**
 * A Bluetooth keyboard or remote control disconnects whenever it isn't used for some minutes. Each time it connects or
 * disconnects, Android changes the configuration's `navigation`, and recreates every activity that doesn't declare this
 * change. The app would return to its home page, and close the draft that is being written.
 */
module.exports = config =>
  withAndroidManifest(config, project => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults)
    const changes = new Set(activity['android:configChanges']?.split('|'))
    activity['android:configChanges'] = [...changes.add('navigation')].join('|')
    return project
  })
