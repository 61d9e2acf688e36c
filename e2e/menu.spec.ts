import { expect, type Page } from '@playwright/test'
import { open, signIn, test } from './sandbox'

const row = (page: Page, name: string) => page.getByText(name, { exact: true })

/** Scrolls until the row is visible. The list of the menu renders only the rows near the viewport. */
async function scrollTo(page: Page, name: string) {
  await page.mouse.move(206, 500)
  await expect(async () => {
    await page.mouse.wheel(0, 800)
    await expect(row(page, name)).toBeInViewport({ timeout: 300 })
  }).toPass()
}

test('a chosen theme is kept after a reload, and the menu logs the reader out', async ({
  page,
  control,
}) => {
  await open(page, '/menu', await signIn(control))
  await expect(row(page, 'Buat Tulisan')).toBeVisible()
  await row(page, 'Mode Gelap').click()
  await expect(page).toHaveURL(/darkmode-settings/)
  await expect(page.getByRole('radio', { name: 'Mengikuti Sistem' })).toBeChecked()
  await row(page, 'Aktif').click()
  await expect(page.getByRole('radio', { name: 'Aktif', exact: true })).toBeChecked()
  await page.reload()
  await expect(page.getByRole('radio', { name: 'Aktif', exact: true })).toBeChecked()

  await page.goto('/menu')
  await expect(row(page, 'Konten Saya')).toBeVisible()
  await scrollTo(page, 'Keluar')
  await row(page, 'Keluar').click()
  await expect(row(page, 'Keluar')).toBeHidden()
  await page.mouse.wheel(0, -5000)
  await expect(row(page, 'Login')).toBeInViewport()
  await expect(row(page, 'Konten Saya')).toBeHidden()
  await row(page, 'Login').click()
  await expect(page).toHaveURL(/login/)
})

test('the editor doesn’t open if the writer leaves the menu before the draft limit has loaded', async ({
  page,
  control,
}) => {
  await open(page, '/menu', await signIn(control))
  await control('fail', { operation: 'ObtainCurrentUserDraftLimitationInfo', delay: 'heal' })
  await row(page, 'Buat Tulisan').click()
  await page.getByRole('tab', { name: 'Latest' }).click()
  await expect(page).toHaveURL(/newest/)
  const loaded = page.waitForResponse(response =>
    Boolean(response.request().postData()?.includes('DraftLimitation')),
  )
  await control('heal')
  await (await loaded).finished()
  // The button is enabled again once the response has been handled.
  await page.getByRole('tab', { name: 'Menu' }).click()
  await expect(page.getByRole('button', { name: 'create-story' })).toBeEnabled()
  await expect(page).toHaveURL(/menu/)
})
