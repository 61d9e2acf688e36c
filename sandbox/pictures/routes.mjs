import { createHash } from 'node:crypto'
import { mkdirSync, readdirSync, readFileSync } from 'node:fs'
import { readFile, writeFile } from 'node:fs/promises'
import { createRequire } from 'node:module'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { renderAsync } from '@resvg/resvg-js'
import { send } from '../http.mjs'
import { seeded } from './random.mjs'
import { drawScene } from './scenes/index.mjs'

/** Own addresses, and those of the image CDN: …/image/<folder>/<transformation>/v<version>/<id>.<ext> */
export const pictureRoutes = [
  [/^\/media\/[^/]+$/, answerPicture],
  [/\/image\/[^/]+\/.+$/, answerPicture],
]

const font = createRequire(import.meta.url).resolve(
  '@expo-google-fonts/open-sans/700Bold/OpenSans_700Bold.ttf',
)
const folder = join(tmpdir(), `lorvanta-pictures-${versionOfDrawings()}`)
mkdirSync(folder, { recursive: true })

/** Pictures of empty and failed states, which the asset script draws; older ids mean the same ones. */
const artwork = fileURLToPath(new URL('../../assets/dist/artwork', import.meta.url))
const welcome = '01hpp1gzb3tbszkd01hjcqqrvm'
const letter = '01hpp0w6b2pakezbzwe98vsxmg'
const phone = '01hpp17kc12t98synfyja4n8y7'
const olderIds = {
  nis4nuikaqnundncyucl: welcome,
  lzxfgenaxdgxecsxrwai: welcome,
  xpyvws9pte6f5p2vmgnm: letter,
  mfz1aqsjup1ene5gzke0: letter,
  gg3wwd3dkptizfvj2dlh: phone,
  vhxriu5d5ndskunj74os: phone,
  skbirxjjmi19ts9hhpdi: 'lambang-lorvanta',
}

const inWork = new Map()

async function answerPicture({ response, path }) {
  const wish = wishOf(path)
  if (wish.id.startsWith('hilang')) return send(response, '', 'text/plain', 404)
  const state = await readFile(join(artwork, `${wish.id}.webp`)).catch(() => null)
  if (state) return send(response, state, 'image/webp', 200, { 'cache-control': 'max-age=86400' })
  const key = `${Object.values(wish).join('_')}.png`.replace(/[^\w.-]/g, '')
  if (!inWork.has(key)) {
    inWork.set(
      key,
      drawn(key, wish).finally(() => inWork.delete(key)),
    )
  }
  const type = wish.extension === 'octet' ? 'application/octet-stream' : 'image/png'
  send(response, await inWork.get(key), type, 200, { 'cache-control': 'max-age=86400' })
}

/** What an address asks for: w_ is the width in pixels, ar_ the ratio, e_blur: the blur. */
function wishOf(path) {
  const parts = path.split('/')
  const [, name, extension = ''] = parts.at(-1).match(/^(.*?)(?:\.(\w+))?$/)
  const id = olderIds[name] ?? name
  const options = parts.find(part => /(^|,)(w_|ar_|e_blur)/.test(part)) ?? ''
  const [, across, down] = options.match(/(?:^|,)ar_([\d.]+):([\d.]+)/) ?? [
    0,
    isMark(id) ? 3 : 16,
    isMark(id) ? 1 : 9,
  ]
  const width = Number(options.match(/(?:^|,)w_(\d+)/)?.[1]) || 640
  return {
    id,
    extension,
    width: Math.min(Math.max(width, 16), 1600),
    ratio: Math.min(Math.max(across / down || 1, 0.3), 4),
    blur: Number(options.match(/e_blur:(\d+)/)?.[1] ?? 0),
  }
}

/** Each picture is drawn once; the files outlive the process until the drawings change. */
async function drawn(key, wish) {
  const file = join(folder, key)
  const kept = await readFile(file).catch(() => null)
  if (kept) return kept
  const bytes = await draw(wish)
  await writeFile(file, bytes).catch(() => {})
  return bytes
}

/** Scenes are drawn on 1600 × 1200 with what matters in the middle, so a ratio cuts from there. */
async function draw({ id, width, ratio, blur }) {
  const [w, h] = ratio > 4 / 3 ? [1600, 1600 / ratio] : [1200 * ratio, 1200]
  const box = [(1600 - w) / 2, (1200 - h) / 2, w, h].map(Math.round).join(' ')
  const scene = drawScene(id, seeded(id))
  const veil = `<filter id="veil"><feGaussianBlur stdDeviation="${8 + blur / 2}"/></filter>`
  const body = blur > 0 ? `${veil}<g filter="url(#veil)">${scene}</g>` : scene
  const image = await renderAsync(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${box}">${body}</svg>`,
    {
      fitTo: { mode: 'width', value: width },
      font: { loadSystemFonts: false, fontFiles: needsLetters(id) ? [font] : [] },
    },
  )
  return image.asPng()
}

const isMark = id => id.startsWith('logo-')
const needsLetters = id => isMark(id) || id.startsWith('lambang-')

function versionOfDrawings() {
  const here = fileURLToPath(new URL('.', import.meta.url))
  const files = [here, join(here, 'scenes')].flatMap(place =>
    readdirSync(place)
      .filter(name => name.endsWith('.mjs'))
      .sort()
      .map(name => readFileSync(join(place, name))),
  )
  return createHash('sha256').update(Buffer.concat(files)).digest('hex').slice(0, 10)
}
