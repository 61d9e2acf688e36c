import { expect, type Page } from '@playwright/test'
import { classic } from './reader'
import { open, test } from './sandbox'
import { scrollTo, waitUntilStable } from './scrollTo'

const lastText = (page: Page, text: string) => page.getByText(text, { exact: true }).last()

test('a classic story shows all its parts, from the title to the comments', async ({ page }) => {
  await open(page, '/siapa-saja/sponsor-kustom', classic)
  await expect(page.getByTestId('story-title')).toBeInViewport()
  await page.mouse.move(206, 500)
  const parts = [
    'Bekerja sama dengan',
    'Laporkan tulisan',
    'Baca Lainnya',
    'Trending',
    /\d+ Komentar/,
  ]
  for (const part of parts) {
    const element = page.getByText(part).locator('visible=true').first()
    await expect(async () => {
      await page.mouse.wheel(0, 300)
      await expect(element).toBeInViewport({ timeout: 200 })
    }).toPass({ intervals: [0], timeout: 30_000 })
  }
})

test('the table of contents of a classic story stays on top after a jump, until the reader scrolls back', async ({
  page,
}) => {
  await open(page, '/siapa-saja/daftar-isi-panduan', classic)
  await lastText(page, 'Daftar Isi').click()
  await page.getByText('Setelah pindah', { exact: true }).first().click()
  const getTop = async (text: string) => (await lastText(page, text).boundingBox())?.y
  await expect.poll(() => getTop('Setelah pindah')).toBeLessThan(200)
  await expect(lastText(page, 'Daftar Isi')).toBeInViewport()
  // After a jump the list corrects its position once more.
  await waitUntilStable(() => getTop('Setelah pindah'))
  expect(await getTop('Daftar Isi')).toBeLessThan(80)

  await page.mouse.move(206, 500)
  await page.mouse.wheel(0, -9000)
  await expect(page.getByTestId('story-title')).toBeInViewport()
  await expect.poll(() => getTop('Daftar Isi')).toBeGreaterThan(300)
})

test('a picture of a classic story opens in full screen, and closes again', async ({ page }) => {
  await open(page, '/siapa-saja/sampul-galeri', classic)
  await page.getByLabel('Gol pertama').first().click()
  await expect(page.getByText('2/4')).toBeVisible()
  await page.getByLabel('Tutup').click()
  await expect(page.getByText('2/4')).toHaveCount(0)
  await expect(page.getByTestId('story-title')).toBeInViewport()
})

test('"Berikan komentar" focuses the field for a comment', async ({ page }) => {
  await open(page, '/siapa-saja/semua-jenis-isi', classic)
  const button = page.getByText('Berikan komentar')
  await scrollTo(page, button, 500)
  await button.click()
  await expect(page.getByTestId('input-comment').last()).toBeFocused()
})
