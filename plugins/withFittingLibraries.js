const {
  AndroidConfig,
  withAndroidManifest,
  withProjectBuildGradle,
} = require('expo/config-plugins')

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

const withRules = config =>
  withProjectBuildGradle(config, gradle => {
    const { modResults } = gradle
    if (!modResults.contents.includes(rules)) modResults.contents += rules
    return gradle
  })

/** A kit that wants to be in the phone's backup would end the build of an app that doesn't. */
const withOwnBackupChoice = config =>
  withAndroidManifest(config, project => {
    AndroidConfig.Manifest.ensureToolsAvailable(project.modResults)
    const { $: application } = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults)
    const replaced = new Set(application['tools:replace']?.split(','))
    application['tools:replace'] = [...replaced.add('android:allowBackup')].join(',')
    return project
  })

/** Lets the vendors' libraries, which choose for themselves, be built together. */
module.exports = config => withOwnBackupChoice(withRules(config))
