// Starts the sandbox and the app for trying it out in a browser.
import { spawn, spawnSync } from 'node:child_process'
import { expoOfflineEnv, prepare, root, run } from './prepare.mjs'

const appPort = process.env.APP_PORT ?? '8081'
const sandboxPort = process.env.EXPO_PUBLIC_SANDBOX_PORT ?? '4400'

const launchers = findLaunchers()

await prepare()
await run('node', ['scripts/types.mjs'])

const start = (command, args, env) =>
  spawn(command, args, { cwd: root, stdio: 'inherit', env: { ...expoOfflineEnv, ...env } })

const children = [
  start('node', ['--watch-path=sandbox', '--watch-preserve-output', 'sandbox/server.mjs']),
  // Not through npx: its shell wouldn't forward the signal to stop.
  start('node', ['node_modules/expo/bin/cli', 'start', '--web', '--port', appPort], {
    BROWSER: 'none',
  }),
]
console.log(`\n  The app:           http://localhost:${appPort}`)
console.log(`  The kits' gallery: http://localhost:${appPort}/gallery`)
console.log(`  The sandbox:       http://localhost:${sandboxPort}/control\n`)

function stop() {
  for (const child of children) child.kill()
}
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, stop)
for (const child of children) child.on('exit', stop)
// If only npm is killed, its shell doesn't forward the signal to this process. So this checks whether npm still runs.
setInterval(() => launchers.every(isRunning) || stop(), 500).unref()

/** The process ids of npm, and of its shell if there is one. */
function findLaunchers() {
  if (!process.env.npm_lifecycle_event) return []
  const { stdout } = spawnSync('ps', ['-o', 'ppid=', '-o', 'comm=', '-p', `${process.ppid}`])
  const [, aboveShell] = String(stdout).match(/^\s*(\d+)\s+\S*sh\s*$/) ?? []
  return aboveShell ? [process.ppid, Number(aboveShell)] : [process.ppid]
}

function isRunning(id) {
  try {
    return process.kill(id, 0)
  } catch {
    return false
  }
}
