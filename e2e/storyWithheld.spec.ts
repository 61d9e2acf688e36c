import { expect } from '@playwright/test'
import { open, test } from './sandbox'
import { scrollTo } from './scrollTo'

test('the pictures of a disturbing gallery are fetched only when the reader uncovers them', async ({
  page,
}) => {
  const fetched: string[] = []
  page.on('request', request => {
    if (request.url().includes('gal-mengganggu-2')) fetched.push(request.url())
  })
  const getUnblurred = () => fetched.filter(url => !url.includes('blur'))
  await open(page, '/siapa-saja/galeri-mengganggu')
  await expect.poll(() => fetched).not.toEqual([])
  expect(getUnblurred()).toEqual([])
  await page.getByText('Lihat', { exact: true }).click()
  await expect.poll(getUnblurred).not.toEqual([])
})

test('a story with reactions and comments switched off shows neither', async ({ page }) => {
  await open(page, '/siapa-saja/komentar-ditutup')
  await expect(page.getByTestId('story-title')).toBeVisible()
  await expect(page.getByTestId('add-emoji').first()).not.toBeInViewport()
  await scrollTo(page, page.getByText('Semua konten sudah ditampilkan'))
  await expect(page.getByText(/Lihat semua komentar|Belum ada komentar/)).toHaveCount(0)
})

test('a disturbing picture in a carousel can be uncovered without opening the link over it', async ({
  page,
}) => {
  await page.route(/graphql/, async route => {
    // Unlike the browser, Node doesn't resolve names below localhost.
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
