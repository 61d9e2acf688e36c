const { spawn } = require('node:child_process')
const { once } = require('node:events')
const { createServer } = require('node:net')

/**
 * Starts the sandbox on a free port. The app gets its IP address, because a phone can't resolve names such as
 * "cdn.localhost".
 */
module.exports = async ({ rootDir }) => {
  const port = await findFreePort()
  const sandbox = spawn('node', ['sandbox/server.mjs'], {
    cwd: rootDir,
    env: { ...process.env, PORT: port },
    stdio: ['ignore', 'pipe', 'inherit'],
  })
  await new Promise((resolve, reject) => {
    sandbox.stdout.once('data', resolve)
    sandbox.once('exit', () => reject(new Error("The sandbox didn't start")))
  })
  sandbox.stdout.pipe(process.stdout)
  globalThis.sandbox = sandbox
  process.env.EXPO_PUBLIC_SANDBOX = `127.0.0.1:${port}`
}

async function findFreePort() {
  const server = createServer().listen(0)
  await once(server, 'listening')
  const { port } = server.address()
  await once(server.close(), 'close')
  return port
}
