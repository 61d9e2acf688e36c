import { expect, type Page } from '@playwright/test'
import { open, signIn, test } from './sandbox'

const classic = { 'ff-override': '[["reimagine",false]]' }
/** For the first check after `open`: the classic interface renders its home before it opens the link. */
const afterStart = { timeout: 30_000 }
const visibleText = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).locator('visible=true')
const tab = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

test('a suggestion opens the results, which can be sorted, and where a user can be followed', async ({
  page,
  control,
}) => {
  await open(page, '/search', { ...classic, ...(await signIn(control)) })
  await expect(visibleText(page, 'harga cabai')).toBeVisible(afterStart)
  await expect(visibleText(page, 'Riwayat Baca')).toBeVisible()
  const field = page.getByPlaceholder('Cari di sini').locator('visible=true').last()
  await field.pressSequentially('gunung')
  await visibleText(page, 'Gunung Sanggara').click()
  await expect(page.getByTestId('news-card-0').last()).toContainText(/Sanggara/)
  await page.goBack()
  await expect(field).toHaveValue('gunung')
  await visibleText(page, 'Gunung Sanggara').click()

  const sorted = page.waitForRequest(request =>
    /searchAllContents.*PUBLISHED_AT_DESC/s.test(request.url() + request.postData()),
  )
  await visibleText(page, 'Terbaru').last().click()
  await sorted

  await tab(page, 'User').click()
  await expect(visibleText(page, 'User tidak ditemukan')).toBeVisible()
  await field.fill('a')
  await field.press('Enter')
  const row = page.getByTestId('user-list-item-1')
  await row.getByText('Ikuti', { exact: true }).click()
  await expect(row).toContainText('Diikuti')

  await page.mouse.move(206, 500)
  await expect(async () => {
    await page.mouse.wheel(0, 600)
    await expect(page.getByTestId('user-list-item-20')).toBeAttached({ timeout: 300 })
  }).toPass()
})

test('a search without results shows an empty state in every tab', async ({ page }) => {
  await open(page, '/search/zzzz/publisher', classic)
  await expect(visibleText(page, 'Publisher tidak ditemukan')).toBeVisible(afterStart)
  await expect(tab(page, 'Publisher')).toBeInViewport()
  for (const name of ['User', 'Topik', 'lorvantaPLUS', 'Video Story', 'Story']) {
    await tab(page, name).click()
    await expect(visibleText(page, new RegExp(`^${name} tidak ditemukan`, 'i'))).toBeVisible()
  }
})
