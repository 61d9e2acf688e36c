// Each function is sent to the page as text, so none can use anything else from this file.

/**
 * Runs before the page's own scripts. Sets the data that the page needs, and `whenShown`, a promise that resolves when
 * the first card is visible.
 */
export function prepare({ cards, pageSize, stored, firstText }) {
  Object.assign(globalThis, { cards, pageSize })
  for (const [key, value] of Object.entries({ preferredChannels: '[]', ...stored })) {
    localStorage.setItem(`default\\${key}`, value)
  }
  globalThis.whenShown = new Promise((resolve, reject) => {
    setTimeout(() => reject(new Error("The first card doesn't appear")), 180_000)
    const check = () => {
      const text = document.getElementById('root')?.textContent ?? ''
      const isShown = firstText
        ? text.includes(firstText)
        : globalThis.api.countRenderedCards(text) > 0
      if (isShown) resolve({ time: performance.now(), rendered: globalThis.components?.rendered })
      else requestAnimationFrame(check)
    }
    check()
  })
}

/**
 * Runs before the page's own scripts. Counts the components in React's commits, which it gets through the hook for the
 * developer tools.
 */
export function countComponents() {
  const counts = { mounted: 0, rendered: 0, largestCommit: 0, lastCommit: 0 }
  globalThis.components = counts
  // Function, class, `forwardRef` and plain `memo` components.
  const componentTags = new Set([0, 1, 11, 15])
  const PERFORMED_WORK = 1

  function visit(fiber, isNew) {
    if (componentTags.has(fiber.tag)) {
      if (isNew) counts.mounted++
      if (isNew || fiber.flags & PERFORMED_WORK) counts.rendered++
    }
    if (!isNew && fiber.child === fiber.alternate.child) return
    for (let child = fiber.child; child; child = child.sibling) {
      visit(child, isNew || !child.alternate)
    }
  }
  globalThis.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot(_renderer, { current }) {
      const before = counts.mounted
      visit(current, !current.alternate)
      counts.largestCommit = Math.max(counts.largestCommit, counts.mounted - before)
      counts.lastCommit = performance.now()
    },
  }
}

/**
 * Runs before the page's own scripts. Records the requests to the content API, and which of the received cards are
 * rendered.
 */
export function watchApi({ delaysResponses, feed }) {
  const pendingCards = new Map()
  const cards = new Map()
  let pages = 0
  globalThis.api = {
    /** The operations of each request. */
    requests: [],
    /** For each delayed response, a function that delivers it. */
    delayed: [],
    open: 0,
    /** The counts when the feed's second page was requested. */
    atSecondPage: undefined,
    cards,
    countRenderedCards(text) {
      for (const [key, card] of pendingCards) {
        if (!text.includes(card.texts[0])) continue
        pendingCards.delete(key)
        cards.set(key, card)
      }
      return cards.size
    },
  }
  const { api, fetch } = globalThis

  function collect(_name, record) {
    const key = `${record?.__typename}:${record?.id}`
    const isCard = /^(Quick|Video)?Story:/.test(key) && record.title
    if (isCard && !cards.has(key)) pendingCards.set(key, toCard(record))
    return record
  }
  function toCard({ title, metaDescription, publisher, author, leadMedia, object, video }) {
    const picture =
      leadMedia?.[0] ??
      object?.galleryMedias?.[0]?.media ??
      (object ?? video)?.posterMedia ??
      object
    return {
      texts: [title, metaDescription, (publisher ?? author)?.name].filter(Boolean),
      // The app requests its pictures in the width of its cards.
      picture: picture?.externalURL?.replace(
        '/upload/',
        '/upload/c_fill,q_auto:best,w_640,ar_1:1/',
      ),
    }
  }
  function operationsOf(url, body) {
    const sent = body ? JSON.parse(body) : Object.fromEntries(new URL(url).searchParams)
    return [sent].flat().map(({ operationName, variables }) => ({ name: operationName, variables }))
  }

  globalThis.fetch = async (url, options) => {
    const isApi = String(url).includes('/graphql')
    const operations = isApi ? operationsOf(url, options?.body) : []
    if (operations.some(({ name }) => name === feed) && ++pages === 2) {
      const { mounted } = globalThis.components
      api.atSecondPage = { mounted, cards: cards.size, requests: api.requests.length }
    }
    if (isApi) api.requests.push(operations)
    api.open++
    const response = await fetch(url, options).finally(() => api.open--)
    if (!isApi) return response
    JSON.parse(await response.clone().text(), collect)
    if (delaysResponses) await new Promise(resolve => api.delayed.push(resolve))
    return response
  }
}

/** Delivers the delayed responses whenever the page is idle. Each time counts as one round trip. */
export async function countRoundTrips() {
  const { api, components, whenShown } = globalThis
  const QUIET = 700
  let isShown = false
  const done = whenShown.finally(() => {
    isShown = true
  })
  let [roundTrips, requestCount, changedAt] = [0, 0, 0]
  let operations = []
  while (!isShown) {
    await new Promise(resolve => setTimeout(resolve, 50))
    if (api.open > 0 || api.requests.length > requestCount) changedAt = performance.now()
    requestCount = api.requests.length
    const isQuiet = performance.now() - Math.max(changedAt, components.lastCommit) > QUIET
    if (isShown || !isQuiet || api.delayed.length === 0) continue
    roundTrips++
    operations = api.requests.flat().map(operation => JSON.stringify(operation))
    for (const release of api.delayed.splice(0)) release()
    changedAt = performance.now()
  }
  await done
  return { roundTrips, twice: operations.filter((text, i) => operations.indexOf(text) < i) }
}

/**
 * Scrolls the longest list to the offset `to`, and throws if the list ends before it. Without `to` it scrolls until
 * `cards` cards have been rendered, or to the end of the list. With a `pace` it scrolls by time, like a finger, so that
 * a slow page must render more in each frame. Without it, each frame scrolls by the same distance, so that the counts
 * are the same on a busy machine.
 */
export async function scroll({ to = Number.POSITIVE_INFINITY, cards, pace }) {
  const isList = element => /auto|scroll/.test(getComputedStyle(element).overflowY)
  const lists = [...document.querySelectorAll('div')].filter(isList)
  const list = lists.sort((a, b) => b.scrollHeight - a.scrollHeight)[0]
  const tasks = []
  const observer = new PerformanceObserver(entries => {
    for (const { duration } of entries.getEntries()) tasks.push(duration)
  })
  observer.observe({ type: 'longtask' })

  const [STEP, END_WAIT, PAGE_WAIT] = [120, 2500, 30_000]
  const direction = Math.sign(to - list.scrollTop)
  const frames = []
  let last = await new Promise(requestAnimationFrame)
  let movedAt = last
  while (direction * (to - list.scrollTop) > 0) {
    const now = await new Promise(requestAnimationFrame)
    const from = list.scrollTop
    list.scrollTop = from + direction * (pace ? ((now - last) / 1000) * pace : STEP)
    if (list.scrollTop !== from || globalThis.api?.open > 0) movedAt = now
    const mustGoOn = Number.isFinite(to) || globalThis.hasMore
    if (now - movedAt > PAGE_WAIT) throw new Error(`The list is stuck at ${from} points`)
    if (now - movedAt > END_WAIT && !mustGoOn) break
    frames.push(now - last)
    last = now
    if (cards && globalThis.api.countRenderedCards(list.textContent) >= cards) break
  }
  observer.disconnect()
  const isLate = time => time > 1.5 * (1000 / 60)
  return { tasks, late: frames.filter(isLate).length / frames.length, reached: list.scrollTop }
}
