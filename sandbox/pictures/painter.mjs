import { rename, writeFile } from 'node:fs/promises'
import { createRequire } from 'node:module'
import { renderAsync } from '@resvg/resvg-js'
import { seeded } from './random.mjs'
import { drawScene } from './scenes/index.mjs'

/**
 * Renders the pictures in a separate process, so that rendering never delays the sandbox's responses. `renderAsync`
 * also crashes its process on some SVGs, which must not end the sandbox.
 */
process.on('message', async ({ file, options }) => {
  try {
    const unfinished = `${file}.${process.pid}`
    await writeFile(unfinished, await paint(options))
    await rename(unfinished, file)
    process.send({ file })
  } catch (error) {
    process.send({ file, problem: error.message })
  }
})
process.on('disconnect', () => process.exit())

const fonts = ['open-sans/700Bold/OpenSans_700Bold.ttf', 'lora/700Bold/Lora_700Bold.ttf'].map(
  file => createRequire(import.meta.url).resolve(`@expo-google-fonts/${file}`),
)
const hasLetters = id => /^(logo|lambang|sampul|spanduk)-/.test(id)

/**
 * The scene's `viewBox` is 1600 × 1200. Other ratios crop it around its middle, or a little lower if the picture is wide
 * and has no letters: people, cars and boats stand in the lower half, and the upper one is mostly sky.
 */
async function paint({ id, width, ratio, blur }) {
  const [w, h] = ratio > 4 / 3 ? [1600, 1600 / ratio] : [1200 * ratio, 1200]
  const middle = hasLetters(id) ? 600 : Math.min(680, 1200 - h / 2)
  const box = [(1600 - w) / 2, middle - h / 2, w, h].map(Math.round).join(' ')
  const scene = drawScene(id, seeded(id))
  // The blur makes the edges transparent, but a picture must be opaque.
  const opaque =
    '<feComponentTransfer><feFuncA type="linear" slope="0" intercept="1"/></feComponentTransfer>'
  const veil = `<filter id="veil"><feGaussianBlur stdDeviation="${8 + blur / 2}"/>${opaque}</filter>`
  const body = blur > 0 ? `${veil}<g filter="url(#veil)">${scene}</g>` : scene
  const image = await renderAsync(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${box}">${body}</svg>`,
    {
      fitTo: { mode: 'width', value: width },
      font: { loadSystemFonts: false, fontFiles: hasLetters(id) ? fonts : [] },
    },
  )
  return image.asPng()
}
