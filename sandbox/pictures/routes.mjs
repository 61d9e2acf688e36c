import { readFile } from 'node:fs/promises'
import { join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { send } from '../http.mjs'
import { pictureOf } from './studio.mjs'

/**
 * Pictures at the sandbox's own addresses and at those of the image CDN,
 * …/image/<folder>/<transformation>/v<version>/<id>.<ext>, and the thumbnails of an external video platform.
 */
export const pictureRoutes = [
  [/^\/media\/[^/]+$/, servePicture],
  [/\/image\/[^/]+\/.+$/, servePicture],
  [/\/vi\/[^/]+\/\w+\.jpg$/, serveStill],
]

const lasting = { 'cache-control': 'max-age=86400' }

/**
 * The folder with the pictures of empty and error views, which `npm run assets` writes. The app requests some pictures
 * by other ids: `olderIds` has the picture for each of these.
 */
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

/** Pictures whose id begins with "hilang" are missing, for tests. */
async function servePicture({ response, path }) {
  const options = optionsOf(path)
  if (options.id.startsWith('hilang')) return send(response, '', 'text/plain', 404)
  const state = await readFile(join(artwork, `${options.id}.webp`)).catch(() => null)
  if (state) return send(response, state, 'image/webp', 200, lasting)
  const picture = await pictureOf(options)
  if (!picture) return send(response, '', 'text/plain', 500)
  send(response, picture, 'image/png', 200, lasting)
}

/** The thumbnail of a video on an external platform. */
function serveStill({ response, path }) {
  const [, id] = path.match(/\/vi\/([^/]+)/)
  return servePicture({ response, path: `/media/panggung-${id}.jpg` })
}

const ownShapes = { logo: [0, 3, 1], latar: [0, 9, 16], sampul: [0, 5, 7] }

/** Reads the transformation in a CDN address: w_ is the width in pixels, ar_ the ratio, e_blur: the blur. */
function optionsOf(path) {
  const parts = path.split('/')
  const name = parts.at(-1).replace(/\.\w+$/, '')
  const id = olderIds[name] ?? name
  const transformation = parts.find(part => /(^|,)(w_|ar_|e_blur)/.test(part)) ?? ''
  const usual = ownShapes[id.split('-')[0]] ?? [0, 16, 9]
  const [, across, down] = transformation.match(/(?:^|,)ar_([\d.]+):([\d.]+)/) ?? usual
  const width = Number(transformation.match(/(?:^|,)w_(\d+)/)?.[1]) || 640
  return {
    id,
    width: Math.min(Math.max(width, 16), 1600),
    ratio: Math.min(Math.max(across / down || 1, 0.3), 4),
    blur: Number(transformation.match(/e_blur:(\d+)/)?.[1] ?? 0),
  }
}
