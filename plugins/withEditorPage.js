// Adds the story editor's page to the app's assets. The web view opens it as a file.
const { execFileSync } = require('node:child_process')
const { join } = require('node:path')
const { IOSConfig, withDangerousMod, withXcodeProject } = require('expo/config-plugins')

const buildInto = folder =>
  execFileSync(process.execPath, [join(__dirname, '../scripts/editorPage.mjs'), folder])

const forAndroid = config =>
  withDangerousMod(config, [
    'android',
    project => {
      buildInto(join(project.modRequest.platformProjectRoot, 'app/src/main/assets'))
      return project
    },
  ])

const forIOS = config =>
  withXcodeProject(config, project => {
    const { platformProjectRoot, projectName } = project.modRequest
    buildInto(join(platformProjectRoot, projectName))
    IOSConfig.XcodeUtils.addResourceFileToGroup({
      filepath: `${projectName}/TextEditor.bundle`,
      groupName: projectName,
      project: project.modResults,
      isBuildFile: true,
    })
    return project
  })

module.exports = config => forIOS(forAndroid(config))
