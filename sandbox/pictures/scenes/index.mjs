import { spanduk } from './banner.mjs'
import { cover } from './cover.mjs'
import * as eruption from './eruption.mjs'
import * as events from './events.mjs'
import { pabrik } from './factory.mjs'
import * as marks from './marks.mjs'
import * as nature from './nature.mjs'
import * as neighbourhood from './neighbourhood.mjs'
import * as portrait from './portrait.mjs'
import * as town from './town.mjs'

const views = { ...nature, ...town, ...neighbourhood, ...events, ...eruption, pabrik }
const scenes = { ...views, ...portrait, ...marks, spanduk }

/** The word before the first "-" of a picture's id names the scene. The whole id decides its details. */
export function drawScene(id, random) {
  const name = id.split('-')[0]
  // "sampul-sawah-harga-beras" is the cover of "Harga Beras" with a rice field.
  const [, picture, slug] = id.match(/^sampul-(\w+-(.+))/) ?? []
  if (picture) return cover(drawScene(picture, random), slug)
  const isView = !scenes[name] || Boolean(views[name])
  const camera = isView ? aim(random) : ''
  const scene = (scenes[name] ?? nature.bukit)(random, id)
  return camera ? `<g transform="${camera}">${scene}</g>` : scene
}

/** A different crop for each picture, so that those of the same scene don't look alike. */
function aim(random) {
  const zoom = random.between(1, 1.42)
  const room = { x: 1600 * (zoom - 1), y: 1200 * (zoom - 1) }
  const shift = [-room.x * random.between(0.25, 0.75), -room.y * random.between(0.35, 0.75)]
  const turned = random.chance(0.5) ? ' translate(1600 0) scale(-1 1)' : ''
  return `translate(${shift.map(Math.round).join(' ')}) scale(${zoom.toFixed(3)})${turned}`
}
