import { expect, type Locator, type Page } from '@playwright/test'

/** Scrolls in steps, because a list renders only the rows near the viewport. */
export async function scrollTo(page: Page, target: Locator, step = 300) {
  await page.mouse.move(6, 500)
  await expect(async () => {
    await page.mouse.wheel(0, step)
    await expect(target).toBeInViewport({ timeout: 200 })
  }).toPass({ intervals: [0], timeout: 40_000 })
}

/** Scrolls with the mouse wheel. Resolves once the list has handled the scroll event, which takes a frame or two. */
export async function turnWheel(page: Page, distance: number) {
  await page.mouse.wheel(0, distance)
  await page.evaluate(async () => {
    for (let frame = 0; frame < 4; frame++) await new Promise(requestAnimationFrame)
  })
}

/** Resolves to the value of `read` once it has stopped changing. */
export async function waitUntilStable<Value>(read: () => Promise<Value>) {
  const results: string[] = []
  const isStable = async () => {
    results.push(JSON.stringify(await read()))
    return results.length > 3 && new Set(results.slice(-4)).size === 1
  }
  await expect.poll(isStable, { intervals: [150] }).toBe(true)
  return read()
}

/** The longer texts in the viewport, the nearest to its middle first. */
export const readVisibleTexts = (page: Page) =>
  page.evaluate(() => {
    const texts = [...document.querySelectorAll<HTMLElement>('[dir=auto]')].flatMap(element => {
      const { top, bottom, left, right } = element.getBoundingClientRect()
      const isInWindow = left >= 0 && right <= innerWidth && bottom > 0 && top < innerHeight
      const text = element.textContent ?? ''
      if (!isInWindow || text.length < 25 || !element.checkVisibility()) return []
      return { text, distance: Math.abs(top + bottom - innerHeight) }
    })
    return texts.sort((first, second) => first.distance - second.distance).map(({ text }) => text)
  })
