import { expect } from '@playwright/test'
import { open, test } from './sandbox'
import { scrollTo } from './scrollTo'

test('a disturbing gallery is not even fetched until the reader asks for it', async ({ page }) => {
  const fetched: string[] = []
  page.on('request', request => {
    if (request.url().includes('gal-mengganggu-2')) fetched.push(request.url())
  })
  const sharp = () => fetched.filter(url => !url.includes('blur'))
  await open(page, '/siapa-saja/galeri-mengganggu')
  await expect.poll(() => fetched).not.toEqual([])
  expect(sharp()).toEqual([])
  await page.getByText('Lihat', { exact: true }).click()
  await expect.poll(sharp).not.toEqual([])
})

test('a story offers nothing that it has switched off', async ({ page }) => {
  await open(page, '/siapa-saja/komentar-ditutup')
  await expect(page.getByTestId('story-title')).toBeVisible()
  await expect(page.getByTestId('add-emoji').first()).not.toBeInViewport()
  await scrollTo(page, page.getByText('Semua konten sudah ditampilkan'))
  await expect(page.getByText(/Lihat semua komentar|Belum ada komentar/)).toHaveCount(0)
})

test("the veil of a carousel's card can be lifted, although a link lies over its picture", async ({
  page,
}) => {
  await page.route(/graphql/, async route => {
    // Only a browser knows every name under "localhost".
    const url = Object.assign(new URL(route.request().url()), { hostname: 'localhost' }).href
    const response = await route.fetch({ url })
    const json = JSON.parse(await response.text(), (_key, value) =>
      value?.__typename === 'Story' ? { ...value, internalTags: ['HAS_DISTURBING_IMAGE'] } : value,
    )
    await route.fulfill({ response, json })
  })
  await page.setViewportSize({ width: 320, height: 640 })
  await open(page)
  const card = page.getByLabel('Buka konten').locator('..')
  const first = card.getByTestId('show-blocked-media').first()
  await scrollTo(page, first, 500)
  const button = await first.elementHandle()
  await button?.click()
  await button?.waitForElementState('hidden')
  await expect(page).toHaveURL('/')
})
