import { fork } from 'node:child_process'
import { createHash } from 'node:crypto'
import { mkdirSync, readdirSync, readFileSync } from 'node:fs'
import { readFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { fileURLToPath } from 'node:url'

const here = fileURLToPath(new URL('.', import.meta.url))
const folder = join(tmpdir(), `lorvanta-pictures-${versionOfDrawings()}`)
mkdirSync(folder, { recursive: true })

const pending = new Map()
let painter

/** The PNG file's bytes, or null if rendering has failed. Files are cached until the code in this folder changes. */
export async function pictureOf(options) {
  const name = Object.values(options)
    .join('_')
    .replace(/[^\w.-]/g, '')
  const file = join(folder, `${name}.png`)
  const cached = await readFile(file).catch(() => null)
  if (cached) return cached
  const isDone = await draw(file, options)
  return isDone ? readFile(file) : null
}

/** Renders the file once: requests that arrive in the meantime get the same promise. */
function draw(file, options) {
  if (!pending.has(file)) {
    let settle
    const promise = new Promise(resolve => {
      settle = resolve
    })
    pending.set(file, { promise, settle })
    painter ??= startPainter()
    painter.send({ file, options })
  }
  return pending.get(file).promise
}

function startPainter() {
  const child = fork(join(here, 'painter.mjs'))
  const finish = (file, isDone) => {
    pending.get(file)?.settle(isDone)
    pending.delete(file)
  }
  child.on('message', ({ file, problem }) => {
    if (problem) console.log(`${file}: ${problem}`)
    finish(file, !problem)
  })
  child.on('exit', () => {
    painter = undefined
    for (const file of [...pending.keys()]) finish(file, false)
  })
  return child
}

function versionOfDrawings() {
  const files = [here, join(here, 'scenes')].flatMap(place =>
    readdirSync(place)
      .filter(name => name.endsWith('.mjs'))
      .sort()
      .map(name => readFileSync(join(place, name))),
  )
  return createHash('sha256').update(Buffer.concat(files)).digest('hex').slice(0, 10)
}
