const { withProjectBuildGradle } = require('expo/config-plugins')

const rules = `
// Its library takes the newest version at each build otherwise.
ext.facebookSdkVersion = '18.0.3'

allprojects {
    tasks.withType(org.jetbrains.kotlin.gradle.tasks.KotlinCompile).configureEach {
        compilerOptions {
            // Vendors' kits are compiled with a newer Kotlin than React Native's, which would refuse them.
            freeCompilerArgs.add('-Xskip-metadata-version-check')
        }
    }
}
`

/** Lets the vendors' libraries, which choose their versions by themselves, be built together. */
module.exports = config =>
  withProjectBuildGradle(config, gradle => {
    const { modResults } = gradle
    if (!modResults.contents.includes(rules)) modResults.contents += rules
    return gradle
  })
