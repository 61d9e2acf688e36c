import { expect, test } from '@playwright/test'
import { gallery } from './addresses'

test('of press targets inside each other only the innermost answers', async ({ page }) => {
  await page.goto(`${gallery}/FirstRunningNews`)
  const presses = page.getByTestId('presses')

  await page.getByText('Ikuti', { exact: true }).click()
  await expect(presses).toHaveText('follow')
  await page.getByText('Banjir di pesisir utara').first().click()
  await expect(presses).toHaveText('follow, hero')
  // Avatar and name are links too, but lead nowhere here, so the entry gets the press.
  await page.getByTestId('author').first().click()
  await expect(presses).toHaveText('follow, hero, NAVIGATE FROM WRAPPER')
})

test('a row of cards rests on one card, wherever a swipe ends', async ({ page }) => {
  await page.goto(`${gallery}/FirstCarousel`)
  const swipes = page.getByTestId('swipes')
  const row = page.getByLabel('dots')

  await row.hover()
  await page.mouse.wheel(260, 0)
  await expect(swipes).toHaveText('0→1')
  await page.getByRole('button').nth(3).click()
  await expect(swipes).toHaveText('0→1 1→3')
  await expect(row.getByText('Kabar dari kota')).toBeInViewport({ ratio: 1 })
  // The scroll of a jump ends too, which isn't another swipe.
  await page.waitForTimeout(600)
  await expect(swipes).toHaveText('0→1 1→3')
})

test('a dialog grows until all its words show', async ({ page }) => {
  await page.goto(`${gallery}/FirstModals`)
  await page.getByText('Hapus cerita', { exact: true }).click()
  await expect(page.getByText('tidak bisa dikembalikan')).toBeInViewport({ ratio: 1 })
})
