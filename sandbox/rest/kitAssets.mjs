import { readFile } from 'node:fs/promises'
import { fileURLToPath } from 'node:url'
import { send } from '../http.mjs'

const folder = fileURLToPath(new URL('../../assets/dist', import.meta.url))
const types = {
  png: 'image/png',
  svg: 'image/svg+xml',
  gif: 'image/gif',
  jpg: 'image/jpeg',
  webp: 'image/webp',
  css: 'text/css',
}

export const kitAssetRoutes = [[/^\/uikit-assets\//, serveAsset]]

/**
 * The pictures of both component kits, which `npm run assets` has written. For an unknown picture the kits' `getUrl`
 * returns the path of "notfound", which has no file.
 */
async function serveAsset({ response, path }) {
  const extension = path.split('.').at(-1)
  if (path.includes('..') || !types[extension]) return send(response, '', 'text/plain', 404)
  try {
    const bytes = await readFile(folder + path.replace('/uikit-assets', ''))
    send(response, bytes, types[extension], 200, { 'cache-control': 'max-age=86400' })
  } catch {
    send(response, '', 'text/plain', 404)
  }
}
