// Measures the app and, for comparison, two simple pages: the floor (bench/floor.tsx) and a bare page (bench/page.tsx).
// Fails if a limit is exceeded.
// npm run bench -- [scene ...] [--counts] [--starts 15] [--cards 300] [--no-build]
import { spawn } from 'node:child_process'
import { availableParallelism } from 'node:os'
import { parseArgs } from 'node:util'
import { count } from '../bench/count.mjs'
import { findSlowdown, measureScroll, measureStarts } from '../bench/measure.mjs'
import { median, pause } from '../bench/open.mjs'
import { checkLimits, printFigures } from '../bench/report.mjs'
import { readFloorTitle, scenes } from '../bench/scenes.mjs'
import { expoOfflineEnv, findBrowser, prepare, root, run } from './prepare.mjs'

const { values: options, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    // Measures only the figures that don't depend on how busy the machine is.
    counts: { type: 'boolean' },
    starts: { type: 'string', default: '15' },
    cards: { type: 'string', default: '300' },
    'no-build': { type: 'boolean' },
  },
})
const [starts, cards] = [Number(options.starts), Number(options.cards)]
const names = positionals.length > 0 ? positionals : Object.keys(scenes)
if (!names.every(name => name in scenes)) {
  console.error(`The scenes are: ${Object.keys(scenes).join(', ')}`)
  process.exit(1)
}

const ports = options.counts ? { app: 8095 } : { app: 8095, floor: 8097, bare: 8096 }
const address = (page, path = '') => `http://localhost:${ports[page]}${path}`

const startedAt = Date.now()
await prepare()
const executablePath = await findBrowser({ isWhole: true })
if (!executablePath) process.exit(1)
for (const page of options['no-build'] ? [] : Object.keys(ports)) {
  // By default "For You" ends after 50 entries, which are too few to measure how it scrolls.
  const own = page === 'app' ? { EXPO_PUBLIC_FOR_YOU_ENTRIES: '1000' } : { PAGE: page }
  const env = { ...expoOfflineEnv, CI: '1', ...own }
  const args = ['expo', 'export', '-p', 'web', '--output-dir', `dist/${page}`]
  if (!(await run('npx', args, { env }))) process.exit(1)
}

const servers = [
  ['sandbox/server.mjs'],
  ...Object.entries(ports).map(([page, port]) => ['scripts/serve.mjs', `dist/${page}`, port]),
].map(args => spawn('node', args, { cwd: root, stdio: 'ignore' }))
const { openBrowser } = await import('../bench/browser.mjs')
try {
  for (const url of [
    'http://localhost:4400/control',
    ...Object.keys(ports).map(page => address(page)),
  ]) {
    await waitFor(url)
  }
  const slowdown = options.counts ? 1 : await findSlowdown(inBrowsers, await floorPage())
  if (slowdown > 1) console.log(`The processor is slowed down ${slowdown} times.`)
  const verdicts = []
  for (const name of names) {
    const figures = await measureScene(scenes[name], slowdown)
    printFigures(name, figures)
    verdicts.push(...checkLimits(name, scenes[name].limits, figures))
  }
  console.log(`\n${verdicts.map(({ text }) => text).join('\n')}`)
  console.log(`\nThe run took ${Math.round((Date.now() - startedAt) / 1000)} s.`)
  if (verdicts.some(({ holds }) => holds === false)) process.exitCode = 1
} finally {
  for (const server of servers) server.kill()
}

async function measureScene(scene, slowdown) {
  const { path, stored, pageSize, pace } = scene
  const url = address('app', path)
  const firstText = await scene.readFirstText?.()
  const counted = await inBrowser(browser =>
    count(browser, url, { ...scene, firstText }, { starts: Math.min(starts, 3), cards }),
  )
  if (options.counts) return { app: counted.figures }

  // The other pages render as many cards as the app did.
  const firstCard = counted.cards[0].texts[0]
  const values = { firstText: firstCard, cards: counted.cards, pageSize }
  const pages = [
    {
      name: 'app',
      url,
      values: { firstText: firstText ?? firstCard, stored },
      // Not quite the end, because it moves: some cards change their height when their media has loaded.
      to: counted.reached && counted.reached * 0.96,
      isRefreshed: pageSize,
    },
    pageSize && (await floorPage(values)),
    { name: 'bare', url: address('bare'), values },
  ].filter(Boolean)

  const started = await inBrowser(browser => measureStarts(browser, pages, { starts, slowdown }))
  const scrolls = []
  for (let round = 0; round < (pageSize ? 3 : 1); round++) {
    scrolls.push(
      await forEach(pages, page =>
        inBrowser(browser => measureScroll(browser, { ...page, pace }, slowdown)),
      ),
    )
  }
  // The median of several rounds, because a single garbage collection can be the longest task of a whole feed.
  const scrolled = pages.map((_, index) => medians(scrolls.map(round => round[index])))
  const figures = pages.map(({ name }, index) => [
    name,
    { ...started[index], ...scrolled[index], ...(name === 'app' && counted.figures) },
  ])
  return Object.fromEntries(figures)
}

/** The page bench/floor.tsx with the given cards, or with 100 empty ones to measure the machine's speed. */
async function floorPage(values = { cards: Array(100).fill({}), pageSize: 10 }) {
  const firstText = await readFloorTitle()
  return { name: 'floor', url: address('floor'), values: { ...values, firstText } }
}

function medians(rounds) {
  const names = Object.keys(rounds[0])
  return Object.fromEntries(names.map(name => [name, median(rounds.map(round => round[name]))]))
}

/** Measures the pages in parallel, because 300 cards take long, but only if each browser has two cores to itself. */
async function forEach(pages, measure) {
  if (availableParallelism() > 2 * pages.length) return Promise.all(pages.map(measure))
  const results = []
  for (const page of pages) results.push(await measure(page))
  return results
}

async function inBrowser(use) {
  const browser = await openBrowser(executablePath)
  return use(browser).finally(() => browser.close())
}

/** Opens three browsers, because `measureScene` scrolls up to three pages at the same time. */
function inBrowsers(use) {
  return forEach([1, 2, 3], () => inBrowser(use))
}

async function waitFor(url) {
  for (let attempt = 0; attempt < 150; attempt++) {
    if (await fetch(url).catch(() => false)) return
    await pause(200)
  }
  throw new Error(`No response from ${url}`)
}
