import { expect } from '@playwright/test'
import { open, test } from './sandbox'

const HINT = 'Cari informasi yang kamu butuhkan'

test('a search from the home shows its results, and going back returns to the sheet', async ({
  page,
}) => {
  await open(page)
  const button = page.getByRole('button', { name: 'Cari', exact: true })
  await button.click()
  const sheet = page.getByTestId('bottom-sheet')
  await expect(sheet.getByText('Kanal Utama')).toBeVisible()

  await sheet.getByText(HINT).click()
  const field = page.getByPlaceholder(HINT)
  await expect(field).toBeFocused()
  await page.keyboard.type('gunung')
  await page.getByRole('button', { name: 'Gunung Sanggara' }).click()

  await expect(page).toHaveURL(/\/search\/Gunung(%20|\+)Sanggara$/)
  await expect(page.getByText('“Gunung Sanggara”')).toBeVisible()
  await expect(page.getByText('Baca artikel yang ditemukan')).toBeVisible()
  await expect(field).toHaveValue('Gunung Sanggara')

  await field.fill('tidak ada yang begini')
  await field.press('Enter')
  await expect(page.getByText('Tidak ditemukan hasil untuk “tidak ada yang begini”')).toBeVisible()
  await expect(field).toHaveValue('tidak ada yang begini')

  await page.goBack()
  await expect(sheet.getByText('Kanal Utama')).toBeVisible()
})

test('the search button stays where it was dragged, and is hidden while the list scrolls', async ({
  page,
}) => {
  await open(page)
  const button = page.getByRole('button', { name: 'Cari', exact: true })
  await button.hover()
  await page.mouse.down()
  await page.mouse.move(120, 400, { steps: 10 })
  await page.mouse.up()
  const left = async () => Math.round((await button.boundingBox())?.x ?? 0)
  await expect.poll(left).toBe(16)
  await expect(page.getByTestId('bottom-sheet')).toBeHidden()

  await page.getByRole('tab', { name: 'For You' }).click()
  await expect.poll(left).toBeGreaterThan(300)
  await page.getByRole('tab', { name: 'Home' }).click()
  await expect.poll(left).toBe(16)

  const opacity = () =>
    button.evaluate(element => getComputedStyle(element.parentElement as Element).opacity)
  await expect.poll(opacity).toBe('1')
  await page.mouse.move(206, 500)
  // Scrolling in either direction hides the button until the list has stopped.
  for (const distance of [900, -100]) {
    await page.mouse.wheel(0, distance)
    await expect.poll(opacity, { intervals: [50] }).toBe('0')
    await expect.poll(opacity).toBe('1')
  }
})

test('a user among the search results opens their profile', async ({ page }) => {
  await open(page, '/search/sasmita')
  await page.getByText('Wulan Sasmita').last().click()
  await expect(page).toHaveURL(/:\d+\/wulan[^/]*$/)
})
