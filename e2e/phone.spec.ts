/*
 * Checks in a browser how a dialog from the gallery holds the keyboard focus, and how a wide
 * window puts the app into a frame and follows its URL.
 */
import { expect, test } from '@playwright/test'
import { gallery } from './addresses'

test('a system dialog keeps the focus until a button is pressed', async ({ page }) => {
  await page.goto(`${gallery}/FirstModals`)
  await page.getByRole('button', { name: 'Hapus komentar' }).click()
  const dialog = page.getByRole('alertdialog', { name: 'Hapus komentar?' })
  await expect(dialog).toContainText('Komentar hilang untuk semua.')
  await page.keyboard.press('Escape')
  await page.keyboard.press('Escape')
  await expect(dialog).toBeVisible()
  await dialog.getByRole('button', { name: 'Batal' }).focus()
  // Focus moves from "Batal" to the other button, which Enter then presses. The answer "Hapus"
  // proves that neither Escape nor "Batal" closed the dialog.
  await page.keyboard.press('Tab')
  await page.keyboard.press('Enter')
  await expect(dialog).toHaveCount(0)
  await expect(page.getByTestId('dialog-answer')).toHaveText('Hapus')
})

test('a wide window shows the app in a phone’s frame, and its URL changes with the app’s page', async ({
  page,
}) => {
  await page.setViewportSize({ width: 1200, height: 900 })
  await page.goto('/darkmode-settings')
  const phone = page.locator('#phone')
  await expect(phone).toHaveAttribute('src', /\/darkmode-settings$/)
  expect((await phone.boundingBox())?.width).toBe(412)
  const inside = await (await phone.elementHandle())?.contentFrame()
  // The app must have set up its `links` before the URL changes, or nothing might be listening yet
  // to pass the change on to the outer page.
  await inside?.waitForFunction(() => 'links' in globalThis.lorvantaTest)
  await inside?.evaluate(() => history.pushState(null, '', '/history'))
  await expect(page).toHaveURL(/\/history$/)
  // The page around the frame must not run the app a second time.
  expect(await page.evaluate(() => 'lorvantaTest' in globalThis)).toBe(false)
})
