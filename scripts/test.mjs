// Checks everything, or only the parts that are named: npm test -- unit browser
import { cp, mkdtemp, rm, symlink } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { findBrowser, prepare, quiet, root, run } from './prepare.mjs'

const ci = { ...quiet, CI: '1' }
const expo = (args, env) => run('npx', ['expo', ...args], { env: { ...ci, ...env } })

const parts = {
  documents: () => run('node', ['scripts/types.mjs']),
  types: () => run('npx', ['tsc', '--noEmit']),
  style: async () =>
    (await run('node', ['scripts/folders.mjs', '--check'])) &&
    run('npx', ['biome', 'ci', '--colors=off', '--error-on-warnings', '.']),
  unit: () => run('npx', ['jest', '--silent'], { env: ci }),
  android: () =>
    withTemporaryFolder(folder => expo(['export', '-p', 'android', '--output-dir', folder])),
  'android-project': generateAndroidProject,
  web: () => expo(['export', '-p', 'web', '--output-dir', 'dist/app']),
  gallery: () => expo(['export', '-p', 'web', '--output-dir', 'dist/gallery'], { PAGE: 'gallery' }),
  browser: async () => {
    const browser = await findBrowser()
    return (
      Boolean(browser) && run('npx', ['playwright', 'test'], { env: { ...ci, CHROMIUM: browser } })
    )
  },
}

async function withTemporaryFolder(work) {
  const folder = await mkdtemp(join(tmpdir(), 'lorvanta-'))
  try {
    return await work(folder)
  } finally {
    await rm(folder, { recursive: true, force: true })
  }
}

/** In a copy, so that no generated project is left among the sources. */
function generateAndroidProject() {
  return withTemporaryFolder(async folder => {
    for (const file of [
      'app.config.js',
      'babel.config.js',
      'index.ts',
      'modules',
      'package.json',
      'assets',
    ]) {
      await cp(root + file, join(folder, file), { recursive: true })
    }
    await symlink(`${root}node_modules`, join(folder, 'node_modules'))
    return run('npx', ['expo', 'prebuild', '-p', 'android', '--no-install'], {
      cwd: folder,
      env: ci,
    })
  })
}

const asked = process.argv.slice(2)
const unknown = asked.filter(name => !parts[name])
if (unknown.length > 0) {
  console.error(
    `No part is called ${unknown.join(', ')}. There are: ${Object.keys(parts).join(', ')}.`,
  )
  process.exit(1)
}

await prepare()
const failed = []
const names = asked.length > 0 ? asked : Object.keys(parts)
for (const name of names) {
  const started = Date.now()
  console.log(`\n— ${name}`)
  const passed = await parts[name]()
  if (!passed) failed.push(name)
  console.log(
    `— ${name}: ${passed ? 'passed' : 'FAILED'} in ${Math.round((Date.now() - started) / 1000)} s`,
  )
}

console.log('')
for (const name of failed) console.log(`Failed: ${name}. Alone: npm test -- ${name}`)
console.log(`Parts: ${names.length - failed.length} passed, ${failed.length} failed`)
process.exitCode = failed.length > 0 ? 1 : 0
