import { rename, writeFile } from 'node:fs/promises'
import { createRequire } from 'node:module'
import { renderAsync } from '@resvg/resvg-js'
import { seeded } from './random.mjs'
import { drawScene } from './scenes/index.mjs'

/**
 * A process of its own that turns wishes into files: drawing never holds up an answer, and the
 * renderer, which ends its process over some drawings, can't take the servers with it.
 */
process.on('message', async ({ file, wish }) => {
  try {
    const unfinished = `${file}.${process.pid}`
    await writeFile(unfinished, await paint(wish))
    await rename(unfinished, file)
    process.send({ file })
  } catch (error) {
    process.send({ file, problem: error.message })
  }
})
process.on('disconnect', () => process.exit())

const font = createRequire(import.meta.url).resolve(
  '@expo-google-fonts/open-sans/700Bold/OpenSans_700Bold.ttf',
)
const hasLetters = id => /^(logo|lambang)-/.test(id)

/** Scenes are drawn on 1600 × 1200 with what matters in the middle, so a ratio cuts from there. */
async function paint({ id, width, ratio, blur }) {
  const [w, h] = ratio > 4 / 3 ? [1600, 1600 / ratio] : [1200 * ratio, 1200]
  const box = [(1600 - w) / 2, (1200 - h) / 2, w, h].map(Math.round).join(' ')
  const scene = drawScene(id, seeded(id))
  // A blur fades out towards the edges, where a picture must stay opaque.
  const opaque =
    '<feComponentTransfer><feFuncA type="linear" slope="0" intercept="1"/></feComponentTransfer>'
  const veil = `<filter id="veil"><feGaussianBlur stdDeviation="${8 + blur / 2}"/>${opaque}</filter>`
  const body = blur > 0 ? `${veil}<g filter="url(#veil)">${scene}</g>` : scene
  const image = await renderAsync(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${box}">${body}</svg>`,
    {
      fitTo: { mode: 'width', value: width },
      font: { loadSystemFonts: false, fontFiles: hasLetters(id) ? [font] : [] },
    },
  )
  return image.asPng()
}
