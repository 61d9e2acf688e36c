import { port } from '../port.mjs'

/** Addresses as the app's own defaults have them; the endpoint rewrites them for other hosts. */
export const cdn = `http://cdn.lorvanta.localhost:${port}`
export const site = `http://lorvanta.localhost:${port}`
/** The pages that only the web site has. */
export const sitePage = path => `http://www.lorvanta.localhost:${port}/page/${path}`
/** Somebody else's site, which the sandbox plays as well so that links lead somewhere. */
export const partner = `http://mitra.localhost:${port}/luar`

/** The scene's name before the first "-" of the id decides what is drawn. */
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
