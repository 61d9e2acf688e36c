// Draws the app's icon and its start picture from the sign: `node assets/app/draw.mjs`.
import { fileURLToPath } from 'node:url'
import sharp from 'sharp'
import { colors, ownIcons } from '../drawings.mjs'

const white = '#FFFFFF'

/** What Android cuts into a circle keeps the sign within the middle two thirds. */
await draw('icon.png', {
  size: 1024,
  share: 0.6,
  front: white,
  fold: colors.sun,
  ground: colors.brand,
})
await draw('icon-front.png', { size: 1024, share: 0.44, front: white, fold: colors.sun })
await draw('icon-single.png', { size: 1024, share: 0.44, front: white, fold: white })
await draw('start.png', { size: 512, share: 0.9, front: colors.brand, fold: colors.sun })
await draw('notification.png', { size: 96, share: 0.9, front: white, fold: white })
await draw('favicon.png', { size: 48, share: 1, front: colors.brand, fold: colors.sun })

async function draw(name, { size, share, front, fold, ground = 'none' }) {
  const side = size * share
  const at = (size - side) / 2
  const sign = ownIcons['lorvanta-colorful']
    .replace(/width="24" height="24"/, `x="${at}" y="${at}" width="${side}" height="${side}"`)
    .replaceAll(colors.brand, front)
    .replaceAll(colors.sun, fold)
  const picture = `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}">
    <rect width="100%" height="100%" fill="${ground}"/>${sign}</svg>`
  const file = fileURLToPath(new URL(name, import.meta.url))
  await sharp(Buffer.from(picture)).png({ compressionLevel: 9 }).toFile(file)
}
