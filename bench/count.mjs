// The figures that are counts. Counting slows the page, so times are taken in runs of their own.
import { countComponents, countRoundTrips, prepare, scroll, watchApi } from './inPage.mjs'
import { median, open, pause } from './open.mjs'

/** Also tells which cards the app drew and how far they reach, for the pages beside it. */
export async function count(browser, url, scene, { starts, cards }) {
  const { stored, firstText, feed, readRows } = scene
  const start = (holdsAnswers = false) =>
    open(browser, url, [
      [countComponents],
      [watchApi, { holdsAnswers, feed }],
      [prepare, { stored, firstText }],
    ])

  const first = await start()
  await first.run(() => globalThis.whenShown)
  const scrolled = readRows ? { cards: await readRows() } : await countScroll(first, feed, cards)
  await first.close()

  // By now the server knows the hashed queries, as a real one does.
  const drawn = []
  for (let round = 0; round < starts; round++) {
    const page = await start()
    drawn.push((await page.run(() => globalThis.whenShown)).drawn)
    await page.close()
  }
  const held = await start(true)
  const { roundTrips, twice } = await held.run(countRoundTrips)
  await held.close()
  for (const operation of twice) console.log(`Sent twice: ${operation}`)

  const figures = {
    'components drawn up to the first card': median(drawn),
    'round trips before the first card': roundTrips,
    'operations sent twice before the first card': twice.length,
    ...scrolled.figures,
  }
  return { ...scrolled, figures }
}

async function countScroll(page, feed, mostCards) {
  await pause(2000)
  await page.run(() => {
    globalThis.components.largestCommit = 0
  })
  const { reached } = await page.run(scroll, { cards: mostCards })
  const { mounted, largestCommit, requests, cards, atSecondPage } = await page.run(() => ({
    ...globalThis.components,
    requests: globalThis.api.requests,
    atSecondPage: globalThis.api.atSecondPage,
    cards: [...globalThis.api.cards.values()],
  }))
  const figures = {
    'cards passed': cards.length,
    'most components mounted in one commit': largestCommit,
  }
  if (!feed) return { cards, reached, figures }

  // From the second page on: the sections above a feed are drawn once, however long it is.
  const later = requests.slice(atSecondPage.requests)
  const pages = later.flat().filter(({ name }) => name === feed).length
  figures['components mounted for each card'] =
    (mounted - atSecondPage.mounted) / (cards.length - atSecondPage.cards)
  figures['API requests for each page'] = later.length / pages
  return { cards, reached, figures }
}
