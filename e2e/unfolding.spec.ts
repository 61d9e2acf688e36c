import { expect, type Page } from '@playwright/test'
import { classic } from './reader'
import { open, test } from './sandbox'
import { settled, turnWheel } from './scrollTo'

/** The longer words in the window, the nearest to its middle first. */
const readWindow = (page: Page) =>
  page.evaluate(() => {
    const texts = [...document.querySelectorAll<HTMLElement>('[dir=auto]')].flatMap(element => {
      const { top, bottom, left, right } = element.getBoundingClientRect()
      const isInWindow = left >= 0 && right <= innerWidth && bottom > 0 && top < innerHeight
      const text = element.textContent ?? ''
      if (!isInWindow || text.length < 25 || !element.checkVisibility()) return []
      return { text, distance: Math.abs(top + bottom - innerHeight) }
    })
    return texts.sort((one, other) => one.distance - other.distance).map(({ text }) => text)
  })

for (const [name, path, look] of [
  ['default', '/latest', {}],
  ['classic', '/breakingnews/letusan-gunung-sanggara', classic],
] as const) {
  test(`a phone that is unfolded in the middle of a feed shows the same story (${name})`, async ({
    page,
  }) => {
    await open(page, path, look)
    await expect.poll(() => readWindow(page)).not.toEqual([])
    await page.mouse.move(6, 500)
    for (let turn = 0; turn < 20; turn++) await turnWheel(page, 250)
    const [read] = await settled(() => readWindow(page))
    for (const width of [640, 320, 640, 412]) {
      await page.setViewportSize({ width, height: 892 })
      expect(await settled(() => readWindow(page))).toContain(read)
    }
  })
}
