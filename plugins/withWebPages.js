// Android blocks http by default. Readers may open web pages with http, but requests to the app's own servers must
// use https if their addresses do.
const { mkdirSync, writeFileSync } = require('node:fs')
const { join } = require('node:path')
const { AndroidConfig, withAndroidManifest, withDangerousMod } = require('expo/config-plugins')

const isAllowed = value => `cleartextTrafficPermitted="${value}"`

const describeRules = hosts => `<?xml version="1.0" encoding="utf-8"?>
<network-security-config>
  <base-config ${isAllowed(true)} />
  ${
    hosts.length > 0
      ? `<domain-config ${isAllowed(false)}>
${hosts.map(host => `    <domain includeSubdomains="true">${host}</domain>`).join('\n')}
  </domain-config>`
      : ''
  }
</network-security-config>
`

const withRules = (config, { safeHosts }) =>
  withDangerousMod(config, [
    'android',
    project => {
      const folder = join(project.modRequest.platformProjectRoot, 'app/src/main/res/xml')
      mkdirSync(folder, { recursive: true })
      writeFileSync(join(folder, 'network_rules.xml'), describeRules(safeHosts))
      return project
    },
  ])

module.exports = (config, options) =>
  withAndroidManifest(withRules(config, options), project => {
    const { $: app } = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults)
    app['android:networkSecurityConfig'] = '@xml/network_rules'
    return project
  })
