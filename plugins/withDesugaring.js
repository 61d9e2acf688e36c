const { withAppBuildGradle } = require('expo/config-plugins')

const desugaring = `
android {
    compileOptions {
        coreLibraryDesugaringEnabled true
    }
}

dependencies {
    coreLibraryDesugaring 'com.android.tools:desugar_jdk_libs:2.1.5'
}
`

/** The video player's ads extension uses newer Java classes. Without desugaring the Gradle build fails. */
module.exports = config =>
  withAppBuildGradle(config, gradle => {
    const { modResults } = gradle
    if (!modResults.contents.includes(desugaring)) modResults.contents += desugaring
    return gradle
  })
