import * as events from './events.mjs'
import * as marks from './marks.mjs'
import * as nature from './nature.mjs'
import * as portrait from './portrait.mjs'
import * as town from './town.mjs'

const scenes = { ...nature, ...town, ...events, ...portrait, ...marks }

/** The word before the first "-" of a picture's id names the scene, the whole id its details. */
export const drawScene = (id, random) => (scenes[id.split('-')[0]] ?? nature.bukit)(random, id)
