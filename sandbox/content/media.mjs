import { port } from '../port.mjs'

/** The same addresses as in the app's default settings. `reachableFrom` replaces the host for phones. */
export const cdn = `http://cdn.lorvanta.localhost:${port}`
export const site = `http://lorvanta.localhost:${port}`
/** A page that exists only on the web site. */
export const sitePage = path => `http://www.lorvanta.localhost:${port}/page/${path}`
/** An external site. The sandbox serves it, so that links to it work. */
export const partner = `http://mitra.localhost:${port}/luar`

/** The part of the id before the first "-" is the scene that the picture shows. */
export const picture = (id, more = {}) => ({
  __typename: 'Media',
  id: `media-${id}`,
  title: '',
  description: '',
  publicID: id,
  externalURL: `${cdn}/image/upload/v1/${id}.jpg`,
  awsS3Key: `upload/${id}.jpg`,
  width: 1600,
  height: 1200,
  photographer: '',
  mediaType: 'IMAGE',
  internalTags: [],
  ...more,
})

export const logo = (id, more) => picture(id, { width: 480, height: 160, ...more })

/** The cover of a premium collection, which carries its title. */
export const cover = (scene, slug, title) =>
  picture(`sampul-${scene}-${slug}`, { title, width: 1000, height: 1400 })
