import { expect, type Locator, type Page } from '@playwright/test'

/** Scrolls in steps, as a reader would, since a list draws only the rows near the screen. */
export async function scrollTo(page: Page, place: Locator, step = 300) {
  await page.mouse.move(6, 500)
  await expect(async () => {
    await page.mouse.wheel(0, step)
    await expect(place).toBeInViewport({ timeout: 200 })
  }).toPass({ intervals: [0], timeout: 40_000 })
}
