import { renderAsync } from '@resvg/resvg-js'
import { send } from '../http.mjs'
import { seeded } from './random.mjs'
import { drawScene } from './scenes/index.mjs'

/** Own addresses, and those of the image CDN: /image/<folder>/<transformation>/v<version>/<id>.<ext> */
export const pictureRoutes = [
  [/^\/media\/[^/]+$/, answerPicture],
  [/\/?image\/[^/]+\/.+$/, answerPicture],
]

const drawn = new Map()

async function answerPicture({ response, path }) {
  const id = path.split('/').at(-1).replace(/\.\w+$/, '')
  const wish = path.split('/').find(part => /(^|,)(w_|ar_|e_blur)/.test(part)) ?? ''
  const width = Math.min(Number(wish.match(/(?:^|,)w_(\d+)/)?.[1] || 640), 1600)
  const ratio = wish.match(/(?:^|,)ar_([\d.]+):([\d.]+)/)
  const blur = Number(wish.match(/e_blur:(\d+)/)?.[1] ?? 0)
  const key = `${id} ${width} ${ratio?.[0]} ${blur}`
  if (!drawn.has(key)) drawn.set(key, draw(id, width, ratio ? ratio[1] / ratio[2] : 16 / 9, blur))
  send(response, await drawn.get(key), 'image/png', 200, { 'cache-control': 'max-age=3600' })
}

/** Scenes are drawn on 1600 × 1200 with what matters in the middle; a ratio cuts from the centre. */
async function draw(id, width, ratio, blur) {
  const [w, h] = ratio > 4 / 3 ? [1600, 1600 / ratio] : [1200 * ratio, 1200]
  const box = `${(1600 - w) / 2} ${(1200 - h) / 2} ${w} ${h}`
  const body = drawScene(id, seeded(id))
  const veil = blur > 0 ? `<filter id="veil"><feGaussianBlur stdDeviation="${10 + blur}"/></filter>` : ''
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${box}">${veil}<g${veil && ' filter="url(#veil)"'}>${body}</g></svg>`
  const image = await renderAsync(svg, {
    fitTo: { mode: 'width', value: width },
    font: { loadSystemFonts: false },
  })
  return image.asPng()
}
