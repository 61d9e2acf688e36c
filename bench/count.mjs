// Measures the figures that are counts, such as rendered components and requests. Counting slows the page down, so
// times are measured in separate runs.
import { countComponents, countRoundTrips, prepare, scroll, watchApi } from './inPage.mjs'
import { median, open, pause } from './open.mjs'

/**
 * Returns the figures, the cards that the app has rendered, and the scroll offset at their end. The pages for
 * comparison then render the same cards.
 */
export async function count(browser, url, scene, { starts, cards }) {
  const { stored, firstText, feed, readRows } = scene
  const start = (delaysResponses = false, options) =>
    open(
      browser,
      url,
      [[countComponents], [watchApi, { delaysResponses, feed }], [prepare, { stored, firstText }]],
      options,
    )

  const first = await start()
  await first.run(() => globalThis.whenShown)
  const scrolled = readRows ? { cards: await readRows() } : await countScroll(first, feed, cards)
  await first.close()

  // From here on the sandbox knows the hashes of the persisted queries, as the real server always does.
  const rendered = []
  for (let round = 0; round < starts; round++) {
    const page = await start()
    rendered.push((await page.run(() => globalThis.whenShown)).rendered)
    await page.close()
  }
  const profiled = await start(false, { countsCalls: true })
  await profiled.run(() => globalThis.whenShown)
  const calls = await profiled.countCalls()
  await profiled.close()
  const delayed = await start(true)
  const { roundTrips, twice } = await delayed.run(countRoundTrips)
  await delayed.close()
  for (const operation of twice) console.log(`Sent twice: ${operation}`)

  const figures = {
    'components rendered up to the first card': median(rendered),
    'function calls up to the first card (thousands)': calls / 1000,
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

  // Counted from the second page on, because the sections above a feed are rendered only once.
  const later = requests.slice(atSecondPage.requests)
  const pages = later.flat().filter(({ name }) => name === feed).length
  figures['components mounted for each card'] =
    (mounted - atSecondPage.mounted) / (cards.length - atSecondPage.cards)
  figures['API requests for each page'] = later.length / pages
  return { cards, reached, figures }
}
