import { expect, type Page, test } from '@playwright/test'
import { gallery } from './addresses'

/** Moves a finger up or down from the middle of the screen. */
async function swipe(page: Page, distance: number) {
  const touch = await page.context().newCDPSession(page)
  const at = (y: number) => ({ touchPoints: [{ x: 206, y }] })
  await touch.send('Input.dispatchTouchEvent', { type: 'touchStart', ...at(450) })
  for (let step = 1; step <= 10; step++) {
    await touch.send('Input.dispatchTouchEvent', {
      type: 'touchMove',
      ...at(450 + (distance * step) / 10),
    })
    await page.waitForTimeout(20)
  }
  // A pause before the release prevents a momentum scroll, whose distance differs from run to run.
  await page.waitForTimeout(200)
  await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
}

test('a swipe scrolls the content of a sheet to its top, and then closes the sheet', async ({
  page,
}) => {
  await page.goto(`${gallery}/SecondSheet`)
  const opener = page.getByText('Scrolling', { exact: true })
  await opener.click()
  const sheet = page.getByTestId('bottom-sheet')
  const firstLine = sheet.getByText('Baris 1', { exact: true })
  // While the sheet still slides in, the finger would miss it.
  await expect(sheet).toBeInViewport({ ratio: 1 })
  await expect(firstLine).toBeInViewport()

  await swipe(page, -300)
  await expect(firstLine).not.toBeInViewport()
  await swipe(page, 400)
  await expect(firstLine).toBeInViewport({ ratio: 1 })
  await swipe(page, 420)
  await expect(sheet).toHaveCount(0)
  // The focus returns to the button that has opened the sheet.
  await expect(page.getByRole('button').filter({ has: opener })).toBeFocused()
})
