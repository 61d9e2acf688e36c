// Serves a web build. Every address that isn't a file gets index.html, and the app reads its path.
import { readFile, stat } from 'node:fs/promises'
import { createServer } from 'node:http'
import { extname, join, normalize } from 'node:path'
import { gzipSync } from 'node:zlib'

const [folder = 'dist/app', port = '8090'] = process.argv.slice(2)
const types = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.ico': 'image/x-icon',
  '.woff2': 'font/woff2',
  '.ttf': 'font/ttf',
}

const isFile = async path => (await stat(path).catch(() => null))?.isFile() ?? false

/** An invalid address gets index.html. */
function readPath(url) {
  try {
    return normalize(decodeURIComponent(new URL(url, 'http://localhost').pathname))
  } catch {
    return '/'
  }
}

createServer(async (request, response) => {
  const path = readPath(request.url)
  const requested = join(folder, path)
  const file = (await isFile(requested)) ? requested : join(folder, 'index.html')
  const type = types[extname(file)] ?? 'application/octet-stream'
  const isCompressed =
    /text|json|svg|ttf/.test(type) && /gzip/.test(request.headers['accept-encoding'])
  response.writeHead(200, {
    'content-type': type,
    ...(isCompressed && { 'content-encoding': 'gzip' }),
  })
  const content = await readFile(file)
  response.end(isCompressed ? await compress(file, content) : content)
}).listen(Number(port))

const compressedFiles = new Map()

/** Compresses each version of a file only once, because compressing the app's script takes longer than sending it. */
async function compress(file, content) {
  const key = `${file} ${(await stat(file)).mtimeMs}`
  if (!compressedFiles.has(key)) compressedFiles.set(key, gzipSync(content))
  return compressedFiles.get(key)
}
