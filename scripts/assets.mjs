// Writes the pictures of both component kits into assets/dist, with a digest in each file name, and both
// manifests. Sources: the app's own artwork, an open icon set and open brand logos.
import { createHash } from 'node:crypto'
import { existsSync, readFileSync } from 'node:fs'
import { copyFile, mkdir, readFile, rm, writeFile } from 'node:fs/promises'
import { basename, dirname, extname } from 'node:path'
import { fileURLToPath } from 'node:url'
import sharp from 'sharp'
import {
  breakingNews,
  breakingNewsTile,
  colors,
  logo,
  ownIcons,
  scene,
} from '../assets/drawings.mjs'

const root = fileURLToPath(new URL('..', import.meta.url))
const read = file => readFileSync(root + file, 'utf8')
const iconSources = JSON.parse(read('assets/icons.json'))
const logoSources = JSON.parse(read('assets/logos.json'))

const kits = [
  { list: 'first', base: '', manifest: 'src/uikit/core/assetManifest.generated.json' },
  { list: 'second', base: 'v3/', manifest: 'src/uikit2/assets/assetManifest.generated.json' },
]

/**
 * Icons for the back and close buttons and for the tabs. They are packaged with the app, because without them pages
 * can't be used while the picture host is unreachable.
 */
const packagedIcons = [
  ...['arrow-left', 'chevron-left', 'close'],
  ...['home', 'thumb-up', 'clock', 'menu'].flatMap(name => [`${name}-fill`, `${name}-line`]),
  ...['ic-home', 'ic-clock', 'tv', 'ic-menu'].flatMap(name => [name, `${name}-active`]),
  ...['ic-new-lrvplus-active', 'ic-new-lrvplus-inactive'],
]

const nameColors = {
  white: '#FFFFFF',
  gray: '#787878',
  grey: '#787878',
  lightgrey: '#C9C9C9',
  red: '#DC1641',
  green: '#49A849',
  blue: '#1F8DD6',
  cyan: '#04A4A4',
  black: '#000000',
}
const colorEnding = new RegExp(`^(.*?)-(${Object.keys(nameColors).join('|')})$`)
const brandColors = {
  facebook: '#1877F2',
  instagram: '#E4405F',
  line: '#00C300',
  spotify: '#1DB954',
  tiktok: '#000000',
  whatsapp: '#25D366',
  x: '#000000',
  youtube: '#FF0000',
  'brand-twitter': '#1DA1F2',
}

/**
 * An icon's colour is the end of its name ("share-white") or of its source ("filled/home cyan"). The rest names the
 * picture.
 */
function readIconName(name) {
  const [, stem, word] = name.match(colorEnding) ?? [undefined, name]
  const listed = iconSources[name] ?? iconSources[stem] ?? stem.replace(/-$/, '')
  const [source, own] = listed.split(' ')
  return { source, color: nameColors[word ?? own] ?? nameColors.black }
}

function iconFile(source) {
  if (source.startsWith('brand/')) return `node_modules/simple-icons/icons/${source.slice(6)}.svg`
  const [style, name] = source.startsWith('filled/')
    ? ['filled', source.slice(7)]
    : ['outline', source]
  return `node_modules/@tabler/icons/icons/${style}/${name}.svg`
}

/** A black logo gets an edge, because it would be invisible on a dark page. */
const drawDisc = (source, fill) =>
  source.startsWith('brand/') && fill === nameColors.black
    ? `<circle cx="12" cy="12" r="11.5" fill="${fill}" stroke="#9B9B9B"/>`
    : `<circle cx="12" cy="12" r="12" fill="${fill}"/>`

/** The content of an icon's SVG, on 24 × 24. */
function iconBody(source, color) {
  const ring = source.startsWith('circle:')
  const disc = source.startsWith('disc:')
  if (ring || disc) {
    const inner = source.slice(source.indexOf(':') + 1)
    const fill = brandColors[inner.replace('brand/', '')] ?? color
    const ground = ring
      ? `<circle cx="12" cy="12" r="10.5" fill="none" stroke="${color}" stroke-width="1.5"/>`
      : drawDisc(inner, fill)
    return `${ground}<g transform="translate(6 6) scale(0.5)">${iconBody(inner, ring ? color : '#FFFFFF')}</g>`
  }
  const svg = source.startsWith('own/') ? ownIcons[source.slice(4)] : readIcon(source)
  const [, attributes, body] = svg.match(/<svg([^>]*)>([\s\S]*)<\/svg>/)
  const kept = [
    ...attributes.matchAll(/(fill|stroke|stroke-width|stroke-linecap|stroke-linejoin)="[^"]*"/g),
  ]
  const own = source.startsWith('brand/')
    ? `fill="${color}"`
    : kept.map(match => match[0]).join(' ')
  return `<g ${own}>${body}</g>`.replaceAll('currentColor', color)
}

function readIcon(source) {
  const file = iconFile(source)
  if (!existsSync(root + file)) throw new Error(`no icon is called "${source}"`)
  return read(file)
}

const svg = (body, viewBox = '0 0 24 24') =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox}">${body}</svg>`

function drawIcon(name) {
  const { source, color } = readIconName(name)
  return { svg: svg(iconBody(source, color)), width: 96, height: 96 }
}

function drawLogo(name) {
  const source = logoSources[name]
  if (!source) throw new Error(`no logo is called "${name}"`)
  if (source.scene) return { svg: scene(source.scene), width: 800, height: 800, gray: source.gray }
  if (source.logo)
    return { svg: logo(source.logo), width: source.logo.plus ? 784 : 704, height: 144 }
  if (source.breakingNews)
    return { svg: breakingNews(source.breakingNews), width: 474, height: 144 }
  if (source.breakingNewsTile)
    return { svg: breakingNewsTile(source.breakingNewsTile), width: 294, height: 264 }
  if (source.icon)
    return { svg: svg(iconBody(source.icon, source.color ?? '#000000')), width: 192, height: 192 }
  if (source.badge) return { svg: badge(source.badge), width: 540, height: 160 }
  return { svg: banner(), width: 1200, height: 500 }
}

const badge = text =>
  svg(
    `<rect width="270" height="80" rx="12" fill="#000000"/><g transform="translate(16 20) scale(1.7)">${iconBody('own/lorvanta', '#FFFFFF')}</g><text x="70" y="49" font-family="Open Sans, DejaVu Sans, sans-serif" font-weight="600" font-size="${text.length > 12 ? 17 : 25}" fill="#FFFFFF">${text}</text>`,
    '0 0 270 80',
  )

const banner = () =>
  svg(
    `<rect width="1200" height="500" fill="${colors.brand}"/><circle cx="1040" cy="90" r="260" fill="#FFFFFF" opacity=".12"/><circle cx="180" cy="460" r="220" fill="${colors.sun}" opacity=".85"/><g transform="translate(680 50)">${scene('welcome').replace(/<\/?svg[^>]*>/g, '')}</g>`,
    '0 0 1200 500',
  )

async function render(key) {
  const [, folder, file] = key.match(/^assets\/([^/]+)\/(.+)$/)
  const extension = extname(file)
  const name = file.slice(0, -extension.length)
  if (extension === '.css') {
    const styles = '/* The players bring their own styles. */\n'
    return { source: styles, content: styles }
  }
  const drawing = folder === 'logos' ? drawLogo(name) : drawIcon(name)
  const content = extension === '.svg' ? drawing.svg : await toPixels(drawing, extension)
  return { source: drawing.svg, content }
}

async function toPixels(drawing, extension) {
  const { width, height } = drawing
  const [, boxWidth] = drawing.svg.match(/viewBox="0 0 ([\d.]+)/)
  const image = sharp(Buffer.from(drawing.svg), {
    density: (72 * width) / Number(boxWidth),
  }).resize(width, height, { fit: 'contain', background: '#00000000' })
  if (drawing.gray) image.grayscale()
  if (extension === '.webp') return image.webp({ quality: 90 }).toBuffer()
  if (extension === '.gif') return image.gif().toBuffer()
  if (extension === '.jpg') return image.flatten({ background: '#FFFFFF' }).jpeg().toBuffer()
  return image.png({ palette: true }).toBuffer()
}

async function write(file, content) {
  await mkdir(dirname(file), { recursive: true })
  await writeFile(file, content)
}

async function buildKit({ list, base, manifest }) {
  const keys = read(`assets/manifest/${list}.txt`).trim().split('\n')
  const entries = await Promise.all(
    keys.map(async key => {
      const { source, content } = await render(key).catch(error => {
        throw new Error(`${key}: ${error.message}`)
      })
      // The digest is computed from the SVG, because the pixels differ between machines.
      const digest = createHash('md5').update(key).update(source).digest('hex')
      const extension = extname(key)
      const value = `${key.slice(0, -extension.length)}-${digest}${extension}`
      await write(`${root}assets/dist/${base}${value}`, content)
      return [key, value]
    }),
  )
  await writeNew(manifest, `${JSON.stringify(Object.fromEntries(entries), null, 2)}\n`)
  return entries
}

async function writeNew(file, text) {
  if ((await readFile(root + file, 'utf8').catch(() => '')) === text) return false
  await write(root + file, text)
  return true
}

/**
 * Writes the two tables in which the app looks up a picture's file name before it fetches the picture from the picture
 * host. On a phone the table refers to packaged files. In a browser it contains the SVG as text, because a browser
 * would have to fetch a file, too.
 */
async function packIcons(pictures) {
  const files = packagedIcons.map(name => pictures.get(`assets/icons-mobile/${name}.png`))
  const rows = files.map(file => {
    const name = basename(file)
    return `  '${name}': require('../../../assets/packaged/${name}'),`
  })
  const lines = ['export const packagedIcons: Record<string, number> = {', ...rows, '}', '']
  const drawings = packagedIcons.map((name, index) => {
    const sized = drawIcon(name).svg.replace('<svg', '<svg width="96" height="96"')
    const address = `data:image/svg+xml,${sized.replace(/\s+/g, ' ').replaceAll('"', "'").replaceAll('#', '%23')}`
    return `  '${basename(files[index])}': "${address}",`
  })
  await writeNew(
    'src/platform/images/drawnIcons.generated.ts',
    ['export const drawnIcons: Record<string, string> = {', ...drawings, '}', ''].join('\n'),
  )
  if (!(await writeNew('src/platform/images/packagedIcons.generated.ts', lines.join('\n')))) return
  await rm(`${root}assets/packaged`, { recursive: true, force: true })
  await mkdir(`${root}assets/packaged`)
  for (const file of files) {
    await copyFile(`${root}assets/dist/${file}`, `${root}assets/packaged/${basename(file)}`)
  }
}

/** Pictures that `uikit` requests from the picture host by a fixed id. */
async function buildArtwork() {
  const ids = JSON.parse(read('assets/artwork.json'))
  for (const [id, name] of Object.entries(ids)) {
    const image = sharp(Buffer.from(scene(name)), { density: 144 }).resize(800, 800)
    await write(
      `${root}assets/dist/artwork/${id}.webp`,
      await image.webp({ quality: 90 }).toBuffer(),
    )
  }
}

await rm(`${root}assets/dist`, { recursive: true, force: true })
const [first, second] = [await buildKit(kits[0]), await buildKit(kits[1])]
// An icon with the same name is the same picture in both kits. Those of `uikit2` are in the folder `v3`.
await packIcons(new Map([...second.map(([key, file]) => [key, `v3/${file}`]), ...first]))
await buildArtwork()
console.log(`${first.length} + ${second.length} pictures drawn`)
