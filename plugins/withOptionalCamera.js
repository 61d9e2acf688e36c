const { withAndroidManifest } = require('expo/config-plugins')

const optional = ['android.hardware.camera', 'android.hardware.camera.autofocus']

/**
 * The store reads the permission for the camera as a requirement: it wouldn't offer the app for cheap phones whose
 * camera has no autofocus, or for tablets without a camera on the back. But readers need no camera, and writers can also
 * choose a picture from the gallery.
 */
module.exports = config =>
  withAndroidManifest(config, project => {
    const { manifest } = project.modResults
    const others = (manifest['uses-feature'] ?? []).filter(
      ({ $ }) => !optional.includes($['android:name']),
    )
    const features = optional.map(name => ({
      $: { 'android:name': name, 'android:required': 'false' },
    }))
    manifest['uses-feature'] = [...others, ...features]
    return project
  })
