const { withProjectBuildGradle } = require('expo/config-plugins')

const rules = `
// Without this, react-native-fbsdk-next uses the newest Facebook SDK at each build.
ext.facebookSdkVersion = '18.0.3'

allprojects {
    tasks.withType(org.jetbrains.kotlin.gradle.tasks.KotlinCompile).configureEach {
        compilerOptions {
            // Some vendors' libraries are compiled with a newer Kotlin than React Native's, which would reject them.
            freeCompilerArgs.add('-Xskip-metadata-version-check')
        }
    }
}
`

/** Settings without which the vendors' libraries can't be built together. */
module.exports = config =>
  withProjectBuildGradle(config, gradle => {
    const { modResults } = gradle
    if (!modResults.contents.includes(rules)) modResults.contents += rules
    return gradle
  })
