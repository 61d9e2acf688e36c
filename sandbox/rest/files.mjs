import { readFile } from 'node:fs/promises'
import { fileURLToPath } from 'node:url'
import { send } from '../http.mjs'
import { seeded } from '../pictures/random.mjs'

/** Media files: two short videos, generated melodies, and the ad schedule of the video players. */
export const fileRoutes = [
  [/^\/files\/(tegak|datar)\.webm$/, serveFilm],
  [/^\/files\/[\w-]+\.wav$/, serveMelody],
  [/^\/dist\/lrv-ads\/apps-vmap\.xml$/, serveAds],
]

const melodies = new Map()

async function serveFilm({ request, response, path, query }) {
  if ('expired' in query) return send(response, 'The address has expired', 'text/plain', 403)
  const file = new URL(`..${path}`, import.meta.url)
  sendPart(request, response, await readFile(fileURLToPath(file)), 'video/webm')
}

function serveMelody({ request, response, path }) {
  if (!melodies.has(path)) melodies.set(path, melody(path))
  sendPart(request, response, melodies.get(path), 'audio/wav')
}

/** Without support for `range` requests players can't seek. */
function sendPart(request, response, bytes, type) {
  const [, from, to] = request.headers.range?.match(/bytes=(\d+)-(\d*)/) ?? []
  if (from === undefined) return send(response, bytes, type, 200, { 'accept-ranges': 'bytes' })
  const end = Math.min(Number(to || bytes.length - 1), bytes.length - 1)
  send(response, bytes.subarray(Number(from), end + 1), type, 206, {
    'accept-ranges': 'bytes',
    'content-range': `bytes ${from}-${end}/${bytes.length}`,
  })
}

const rate = 11_025
const scale = [0, 2, 4, 7, 9, 12, 14, 16]

/**
 * A calm tune. Its length in seconds grows with the number in the file's name, and matches the duration in the records.
 */
function melody(name) {
  const random = seeded(name)
  const seconds = 23 + Number(name.match(/(\d+)\.wav/)?.[1] ?? 1)
  const samples = new Float32Array(seconds * rate)
  for (let at = 0; at < seconds - 1.2; at += random.pick([0.3, 0.3, 0.6])) {
    const pitch = 196 * 2 ** (random.pick(scale) / 12)
    const start = Math.floor(at * rate)
    for (let i = 0; i < rate * 1.2 && start + i < samples.length; i++) {
      const angle = (2 * Math.PI * pitch * i) / rate
      samples[start + i] +=
        (Math.sin(angle) + 0.3 * Math.sin(2 * angle)) * Math.exp((-4 * i) / rate) * 0.28
    }
  }
  const bytes = Buffer.alloc(44 + samples.length, 128)
  bytes.write('RIFF', 0)
  bytes.writeUInt32LE(36 + samples.length, 4)
  bytes.write('WAVEfmt ', 8)
  bytes.writeUInt32LE(16, 16)
  bytes.writeUInt16LE(1, 20)
  bytes.writeUInt16LE(1, 22)
  bytes.writeUInt32LE(rate, 24)
  bytes.writeUInt32LE(rate, 28)
  bytes.writeUInt16LE(1, 32)
  bytes.writeUInt16LE(8, 34)
  bytes.write('data', 36)
  bytes.writeUInt32LE(samples.length, 40)
  samples.forEach((value, i) => {
    bytes[44 + i] = 128 + Math.round(Math.max(-1, Math.min(1, value)) * 127)
  })
  return bytes
}

/** One ad break before the video and one in the middle, both without an ad. */
function serveAds({ response }) {
  const pause = (id, offset) =>
    `<vmap:AdBreak timeOffset="${offset}" breakType="linear" breakId="${id}"><vmap:AdSource id="${id}-1" allowMultipleAds="false" followRedirects="true"><vmap:VASTAdData><VAST version="3.0"/></vmap:VASTAdData></vmap:AdSource></vmap:AdBreak>`
  send(
    response,
    `<?xml version="1.0" encoding="UTF-8"?><vmap:VMAP xmlns:vmap="http://www.iab.net/videosuite/vmap" version="1.0">${pause('preroll', 'start')}${pause('midroll', '00:00:04.000')}</vmap:VMAP>`,
    'application/xml',
  )
}
