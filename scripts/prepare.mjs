// Installs and generates what the other commands need. Only Node's own modules are imported here, because on a fresh
// machine no others are installed yet.
import { spawn, spawnSync } from 'node:child_process'
import { existsSync, statSync } from 'node:fs'
import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { fileURLToPath } from 'node:url'

export const root = fileURLToPath(new URL('..', import.meta.url))
export const expoOfflineEnv = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' }

/** Runs a command to its end. Resolves to whether it succeeded. */
export function run(command, args, options = {}) {
  return new Promise(resolve => {
    const child = spawn(command, args, {
      cwd: root,
      stdio: 'inherit',
      env: expoOfflineEnv,
      ...options,
    })
    child.on('error', () => resolve(false))
    child.on('close', code => resolve(code === 0))
  })
}

export async function withTemporaryFolder(work) {
  const folder = await mkdtemp(join(tmpdir(), 'lorvanta-'))
  try {
    return await work(folder)
  } finally {
    await rm(folder, { recursive: true, force: true })
  }
}

async function runOrExit(what, command, args) {
  if (await run(command, args)) return
  console.error(`\n${what} failed.`)
  process.exit(1)
}

const changedAt = file => (existsSync(root + file) ? statSync(root + file).mtimeMs : 0)
const isOutdated = (file, sources) => changedAt(file) < Math.max(...sources.map(changedAt))

export async function prepare() {
  if (isOutdated('node_modules/.package-lock.json', ['package-lock.json', 'patches'])) {
    await runOrExit('Installing the packages', 'npm', ['ci', '--no-fund', '--no-audit'])
  }
  const pictureSources = [
    'scripts/assets.mjs',
    'assets/drawings.mjs',
    'assets/icons.json',
    'assets/logos.json',
  ]
  if (isOutdated('assets/dist/v3', pictureSources)) {
    await runOrExit('Drawing the pictures', 'node', ['scripts/assets.mjs'])
  }
  const schemaSources = [
    'scripts/types.mjs',
    'src/core/data/schema.graphql',
    'src/core/data/localSchema.graphql',
  ]
  // This also writes `schemaTypes.ts`, whose constants are imported at run time. So it has to run before any build.
  if (isOutdated('src/core/data/types.ts', schemaSources)) await run('node', ['scripts/types.mjs'])
  await runOrExit("Building the editor's page", 'node', ['scripts/editorPage.mjs'])
}

const browsers = ['chromium', 'google-chrome', 'google-chrome-stable', 'chromium-browser']
/** The headless shell runs the same tests in half the time. */
const headlessShell = 'chromium-headless-shell'

function findOnPath(names) {
  for (const name of names) {
    const found = spawnSync('which', [name], { encoding: 'utf8' }).stdout?.trim()
    if (found) return found
  }
}

/**
 * Finds a browser. If there is none, it installs one with apt-get, but only as root, who needs no password. `isWhole`
 * excludes the headless shell, which doesn't scroll like a reader's browser.
 */
export async function findBrowser({ isWhole = false } = {}) {
  const wanted = isWhole ? browsers : [headlessShell, ...browsers]
  const found = process.env.CHROMIUM ?? findOnPath(wanted)
  if (found) return found
  if (process.getuid?.() === 0 && findOnPath(['apt-get'])) {
    await run('apt-get', ['update', '-q'])
    await run('apt-get', ['install', '-yq', wanted[0]])
    const installed = findOnPath(wanted)
    if (installed) return installed
  }
  console.error('Install Chromium, or set CHROMIUM to the path of a Chromium browser.')
}
