// Since Android 15 a text view breaks its lines by the letters' outlines, but React Native still measures by their
// advance widths. In "Jawa Barat" the J reaches beyond its advance width, so "Barat" would be on a second line, for
// which the view has no room. This lets all text views break their lines as React Native does.
const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins')

const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles

module.exports = config =>
  withAndroidStyles(config, project => {
    project.modResults = assignStylesValue(project.modResults, {
      add: true,
      parent: getAppThemeGroup(),
      name: 'android:useBoundsForWidth',
      value: 'false',
      targetApi: '35',
    })
    return project
  })
