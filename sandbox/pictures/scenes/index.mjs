import { landscape } from './landscape.mjs'

/** The word before the first "-" of a picture's id chooses the scene, the whole id its details. */
const scenes = { landscape }

export const drawScene = (id, random) => (scenes[id.split('-')[0]] ?? landscape)(random)
