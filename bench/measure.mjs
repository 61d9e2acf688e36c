// One visit to a page: how soon it shows its first text, and how it scrolls.

/** The processor is slowed, since phones are slower than the machine that measures. */
const SLOWDOWN = 4
const FRAME = 1000 / 60

export async function measure(browser, { url, firstText, cards, scrollTo, prepare }) {
  const context = await browser.newContext({ viewport: { width: 412, height: 892 } })
  const page = await context.newPage()
  const inspector = await context.newCDPSession(page)
  await inspector.send('Network.enable')
  await inspector.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })
  let bytes = 0
  inspector.on('Network.loadingFinished', event => {
    bytes += event.encodedDataLength
  })
  await page.addInitScript(
    values => {
      Object.assign(globalThis, values)
      localStorage.setItem('default\\preferredChannels', '[]')
    },
    { cards },
  )
  await prepare?.(page)

  const started = Date.now()
  await page.goto(url, { waitUntil: 'commit' })
  await page.getByText(firstText).first().waitFor({ timeout: 60_000 })
  const result = {
    'first card (ms)': Date.now() - started,
    'fetched before it (KB)': Math.round(bytes / 1024),
  }

  await page.waitForTimeout(2000)
  const before = await readMemory(inspector)
  await page.evaluate(watchFrames)
  await scroll(page, scrollTo)
  const { longest, late } = await page.evaluate(frame => {
    const { tasks, frames } = globalThis.watched
    return {
      longest: Math.round(Math.max(0, ...tasks)),
      late: frames.filter(time => time > 1.5 * frame).length / frames.length,
    }
  }, FRAME)
  await scroll(page, -scrollTo)
  await page.waitForTimeout(2000)
  const after = await readMemory(inspector)
  await context.close()
  return {
    ...result,
    'longest task while scrolling (ms)': longest,
    'late frames (%)': Math.round(late * 1000) / 10,
    'memory at first (MB)': before,
    'memory after the end and back (MB)': after,
  }
}

function watchFrames() {
  const watched = { tasks: [], frames: [] }
  globalThis.watched = watched
  new PerformanceObserver(list => {
    for (const task of list.getEntries()) watched.tasks.push(task.duration)
  }).observe({ type: 'longtask' })
  let last = performance.now()
  const next = now => {
    watched.frames.push(now - last)
    last = now
    requestAnimationFrame(next)
  }
  requestAnimationFrame(next)
}

/** At a reader's quick pace, in steps like a finger's. */
async function scroll(page, distance) {
  await page.mouse.move(206, 450)
  const step = 240 * Math.sign(distance)
  for (let done = 0; done < Math.abs(distance); done += Math.abs(step)) {
    await page.mouse.wheel(0, step)
    await page.waitForTimeout(50)
  }
}

async function readMemory(inspector) {
  await inspector.send('HeapProfiler.collectGarbage')
  const { usedSize } = await inspector.send('Runtime.getHeapUsage')
  return Math.round(usedSize / 1024 / 1024)
}
