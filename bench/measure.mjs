// What a reader notices of a page: how soon it shows something, how it scrolls, and what it keeps.

/** The processor is slowed, since phones are slower than the machine that measures. */
const SLOWDOWN = 4
const STARTS = 5
/** Points in a second: a reader who skims, not one who flings. */
const PACE = 2000

/** Opens both pages in turn, so that whatever else the machine does befalls both alike. */
export async function measure(browser, pages, { firstText, scrollTo }) {
  const results = pages.map(() => ({}))
  const times = pages.map(() => [])
  for (let round = 0; round < STARTS; round++) {
    for (const [index, page] of pages.entries()) {
      const opened = await open(browser, page, firstText)
      times[index].push(opened.time)
      await opened.close()
    }
  }
  for (const [index, page] of pages.entries()) {
    results[index] = {
      'first card (ms)': Math.round(median(times[index])),
      'fetched before it (KB)': await countKilobytes(browser, page, firstText),
      ...(await scrollThrough(browser, page, { firstText, scrollTo })),
    }
  }
  return results
}

const median = values => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)]

async function open(browser, { url, cards, stored }, firstText, options = { slowdown: SLOWDOWN }) {
  const values = JSON.stringify({ cards, stored, firstText })
  const page = await browser.open(url, { before: `(${prepare})(${values})`, ...options })
  const time = await page.run(() => globalThis.whenShown)
  return { ...page, time }
}

/** Runs in the page, ahead of it. */
function prepare({ cards, stored, firstText }) {
  globalThis.cards = cards
  for (const [key, value] of Object.entries({ preferredChannels: '[]', ...stored })) {
    localStorage.setItem(`default\\${key}`, value)
  }
  globalThis.whenShown = new Promise((resolve, reject) => {
    setTimeout(() => reject(new Error(`"${firstText}" doesn't appear`)), 60_000)
    const look = () => {
      const isShown = document.getElementById('root')?.textContent.includes(firstText)
      if (isShown) resolve(performance.now())
      else requestAnimationFrame(look)
    }
    look()
  })
}

async function countKilobytes(browser, page, firstText) {
  let bytes = 0
  const onBytes = count => {
    bytes += count
  }
  const opened = await open(browser, page, firstText, { onBytes })
  await opened.close()
  return Math.round(bytes / 1024)
}

async function scrollThrough(browser, page, { firstText, scrollTo }) {
  const opened = await open(browser, page, firstText)
  await pause(3000)
  const before = await opened.memory()
  const { longest, late, reached } = await opened.run(scroll, scrollTo, PACE)
  await opened.run(scroll, 0, 5 * PACE)
  await pause(3000)
  const after = await opened.memory()
  await opened.close()
  return {
    'scrolled (points)': Math.round(reached),
    'longest task while scrolling (ms)': Math.round(longest),
    'late frames (%)': Math.round(late * 1000) / 10,
    'memory at first (MB)': toMegabytes(before),
    'memory after the end and back (MB)': toMegabytes(after),
  }
}

const pause = time => new Promise(resolve => setTimeout(resolve, time))
const toMegabytes = bytes => Math.round((bytes / 1024 / 1024) * 10) / 10

/** Runs in the page. The list moves with the clock, as under a finger: who draws slowly must draw more at once. */
async function scroll(target, pace) {
  const isList = element => /auto|scroll/.test(getComputedStyle(element).overflowY)
  const lists = [...document.querySelectorAll('div')].filter(isList)
  const list = lists.sort((a, b) => b.scrollHeight - a.scrollHeight)[0]
  const tasks = [0]
  const observer = new PerformanceObserver(entries => {
    for (const { duration } of entries.getEntries()) tasks.push(duration)
  })
  observer.observe({ type: 'longtask' })

  const from = list.scrollTop
  const distance = Math.abs(target - from)
  const start = performance.now()
  const frames = []
  for (let last = start, moved = 0; moved < distance; ) {
    const now = await new Promise(requestAnimationFrame)
    frames.push(now - last)
    last = now
    moved = Math.min(distance, ((now - start) / 1000) * pace)
    list.scrollTop = from + Math.sign(target - from) * moved
  }
  observer.disconnect()
  const isLate = time => time > 1.5 * (1000 / 60)
  return {
    longest: Math.max(...tasks),
    late: frames.filter(isLate).length / frames.length,
    reached: list.scrollTop,
  }
}
