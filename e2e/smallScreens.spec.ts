import { expect, type Locator } from '@playwright/test'
import { open, test } from './sandbox'
import { scrollTo } from './scrollTo'

test.use({ viewport: { width: 320, height: 640 } })

const boxOf = async (place: Locator) =>
  (await place.boundingBox()) ?? Promise.reject(new Error('It isn’t drawn'))

test('a tap just beside the reaction icon opens a picker that fits the screen', async ({
  page,
}) => {
  await open(page, '/siapa-saja/ada-polling')
  await expect(page.getByText('Kapan Sebaiknya Kita Membaca Berita?').last()).toBeInViewport()
  const icon = page.getByTestId('add-emoji').last()
  await icon.click({ trial: true })
  const { x, y } = await boxOf(icon)
  await page.touchscreen.tap(x - 4, y - 9)
  const reactions = page.getByLabel('reaction-overlay').getByRole('button')
  await expect(reactions.first()).toBeInViewport({ ratio: 1 })
  await expect(reactions.last()).toBeInViewport({ ratio: 1 })
})

test('the room below a carousel’s text card opens it', async ({ page }) => {
  await open(page)
  const title = page.getByText('Gol! Bahari United 1–0 Nusa Raya').first()
  await scrollTo(page, title)
  const card = title.locator('xpath=ancestor::div[*[1][@aria-label="Buka konten"]][1]')
  const { height } = await boxOf(card)
  await card.click({ position: { x: 40, y: height - 10 } })
  await expect(page).toHaveURL(/quickpost/)
})
