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

const waiting = new Map()
let painter

/** The picture's bytes, or null when it can't be drawn. Files outlive the process until the drawings change. */
export async function pictureOf(wish) {
  const name = Object.values(wish)
    .join('_')
    .replace(/[^\w.-]/g, '')
  const file = join(folder, `${name}.png`)
  const kept = await readFile(file).catch(() => null)
  if (kept) return kept
  const isDone = await order(file, wish)
  return isDone ? readFile(file) : null
}

/** Whoever asks for a picture that is being drawn waits for the same drawing. */
function order(file, wish) {
  if (!waiting.has(file)) {
    let settle
    const promise = new Promise(resolve => {
      settle = resolve
    })
    waiting.set(file, { promise, settle })
    painter ??= hirePainter()
    painter.send({ file, wish })
  }
  return waiting.get(file).promise
}

function hirePainter() {
  const child = fork(join(here, 'painter.mjs'))
  const finish = (file, isDone) => {
    waiting.get(file)?.settle(isDone)
    waiting.delete(file)
  }
  child.on('message', ({ file, problem }) => {
    if (problem) console.log(`${file}: ${problem}`)
    finish(file, !problem)
  })
  child.on('exit', () => {
    painter = undefined
    for (const file of [...waiting.keys()]) finish(file, false)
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
