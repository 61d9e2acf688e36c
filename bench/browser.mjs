// Controls a browser through the DevTools protocol. The usual libraries for this also enable the protocol's network
// events, and then the browser parses a page's whole script a second time: the longer the script, the slower the page.
import { spawn } from 'node:child_process'
import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import WebSocket from 'ws'

const phone = { width: 412, height: 892, deviceScaleFactor: 1, mobile: true }

export async function openBrowser(executablePath) {
  const profile = await mkdtemp(join(tmpdir(), 'bench-'))
  const options = ['--headless=new', '--remote-debugging-port=0']
  // Chromium doesn't start as root without this.
  if (process.getuid?.() === 0) options.push('--no-sandbox')
  const browser = spawn(executablePath, [...options, `--user-data-dir=${profile}`, 'about:blank'], {
    stdio: ['ignore', 'ignore', 'pipe'],
  })
  const inspector = await connect(await readAddress(browser.stderr))

  return {
    /** Opens a URL with empty storage, like a new reader. `before` is a script that runs before the page's own. */
    async open(url, { before = '', slowdown = 1, onBytes, countsCalls } = {}) {
      const { browserContextId } = await inspector.send('Target.createBrowserContext')
      const { targetId } = await inspector.send('Target.createTarget', {
        url: 'about:blank',
        browserContextId,
      })
      const attached = await inspector.send('Target.attachToTarget', { targetId, flatten: true })
      const send = (method, values) => inspector.send(method, values, attached.sessionId)
      await send('Page.enable')
      await send('Emulation.setDeviceMetricsOverride', phone)
      await send('Emulation.setCPUThrottlingRate', { rate: slowdown })
      await send('Page.addScriptToEvaluateOnNewDocument', { source: before })
      if (onBytes) {
        inspector.on('Network.loadingFinished', event => onBytes(event.encodedDataLength))
        await send('Network.enable')
      }
      if (countsCalls) {
        await send('Profiler.enable')
        await send('Profiler.startPreciseCoverage', { callCount: true })
      }
      await send('Page.navigate', { url })
      return {
        async run(code, ...values) {
          const { result, exceptionDetails } = await send('Runtime.evaluate', {
            expression: `(${code})(${values.map(value => JSON.stringify(value)).join()})`,
            awaitPromise: true,
            returnByValue: true,
          })
          if (exceptionDetails) throw new Error(exceptionDetails.exception.description)
          return result.value
        },
        /** How many functions the page has called. Needs `countsCalls`. */
        async countCalls() {
          const { result } = await send('Profiler.takePreciseCoverage')
          return result
            .flatMap(script => script.functions)
            .reduce((calls, { ranges }) => calls + ranges[0].count, 0)
        },
        /**
         * The size of the page's JavaScript heap in bytes. Compiled code isn't counted, because a phone's app is
         * compiled before it is installed, while a browser compiles it at run time.
         */
        async memory() {
          const chunks = []
          inspector.on('HeapProfiler.addHeapSnapshotChunk', ({ chunk }) => chunks.push(chunk))
          await send('Emulation.setCPUThrottlingRate', { rate: 1 })
          await send('HeapProfiler.takeHeapSnapshot')
          await send('Emulation.setCPUThrottlingRate', { rate: slowdown })
          return countBytes(JSON.parse(chunks.join('')))
        },
        /** Pulls the list down with the mouse, like a finger. */
        async pullToRefresh() {
          const mouse = (type, y) =>
            send('Input.dispatchMouseEvent', { type, x: 6, y, button: 'left', clickCount: 1 })
          await mouse('mousePressed', 150)
          for (let y = 175; y <= 450; y += 25) await mouse('mouseMoved', y)
          await mouse('mouseReleased', 450)
        },
        close: () => inspector.send('Target.disposeBrowserContext', { browserContextId }),
      }
    },
    async close() {
      const end = new Promise(resolve => browser.on('close', resolve))
      browser.kill()
      await end
      await rm(profile, { recursive: true, force: true, maxRetries: 5 })
    },
  }
}

function countBytes({ snapshot: { meta }, nodes }) {
  const fields = meta.node_fields
  const [type, size] = [fields.indexOf('type'), fields.indexOf('self_size')]
  const names = meta.node_types[type]
  let bytes = 0
  for (let node = 0; node < nodes.length; node += fields.length) {
    if (!['code', 'native'].includes(names[nodes[node + type]])) bytes += nodes[node + size]
  }
  return bytes
}

function readAddress(output) {
  return new Promise((resolve, reject) => {
    let text = ''
    output.on('data', chunk => {
      text += chunk
      const address = text.match(/ws:\/\/\S+/)?.[0]
      if (address) resolve(address)
    })
    output.on('close', () => reject(new Error(`The browser didn't start:\n${text}`)))
  })
}

async function connect(address) {
  const socket = new WebSocket(address)
  await new Promise((resolve, reject) => socket.on('open', resolve).on('error', reject))
  const calls = []
  const listeners = {}
  socket.on('message', text => {
    const { id, result, error, method, params } = JSON.parse(text)
    if (id === undefined) listeners[method]?.(params)
    else if (error) calls[id].reject(new Error(error.message))
    else calls[id].resolve(result)
  })
  return {
    on(event, listener) {
      listeners[event] = listener
    },
    send: (method, params, sessionId) =>
      new Promise((resolve, reject) => {
        const id = calls.push({ resolve, reject }) - 1
        socket.send(JSON.stringify({ id, method, params, sessionId }))
      }),
  }
}
