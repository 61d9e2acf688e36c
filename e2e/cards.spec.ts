import { expect, test } from '@playwright/test'
import { gallery } from './addresses'

test('a press on nested buttons triggers only the innermost', async ({ page }) => {
  await page.goto(`${gallery}/FirstRunningNews`)
  const presses = page.getByTestId('presses')

  await page.getByText('Ikuti', { exact: true }).click()
  await expect(presses).toHaveText('follow')
  await page.getByText('Banjir di pesisir utara').first().click()
  await expect(presses).toHaveText('follow, hero')
  // Avatar and name are links, too, but have no target here, so the card gets the press.
  await page.getByTestId('author').first().click()
  await expect(presses).toHaveText('follow, hero, NAVIGATE FROM WRAPPER')
})

test('a carousel snaps to a card after each swipe', async ({ page }) => {
  await page.goto(`${gallery}/FirstCarousel`)
  const swipes = page.getByTestId('swipes')
  const row = page.getByLabel('dots')

  await row.hover()
  await page.mouse.wheel(260, 0)
  await expect(swipes).toHaveText('0→1')
  await page.getByRole('button').nth(3).click()
  await expect(swipes).toHaveText('0→1 1→3')
  await expect(row.getByText('Kabar dari kota')).toBeInViewport({ ratio: 1 })
  // The press has started an animated scroll. Its end must not count as another swipe.
  await page.waitForTimeout(600)
  await expect(swipes).toHaveText('0→1 1→3')
})

test('a dialog is high enough for its whole text', async ({ page }) => {
  await page.goto(`${gallery}/FirstModals`)
  await page.getByText('Hapus cerita', { exact: true }).click()
  await expect(page.getByText('tidak bisa dikembalikan')).toBeInViewport({ ratio: 1 })
})
