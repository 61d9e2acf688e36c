import { expect, type Page } from '@playwright/test'
import { classic } from './reader'
import { open, signIn, test } from './sandbox'

const profile = '/bagaswira'
const limit = 'Gagal, kamu melebihi batas blokir pengguna'

async function pressBlock(page: Page) {
  await page.getByLabel('btn-more').click()
  await page.getByText('Blokir Pengguna', { exact: true }).click()
}

test('a reader blocks a user from the profile', async ({ page, control }) => {
  await open(page, profile, { ...classic, ...(await signIn(control)) })
  await pressBlock(page)
  let release = () => {}
  const released = new Promise<void>(resolve => {
    release = resolve
  })
  await page.route(/graphql|query/, route => released.then(() => route.fallback()))
  await page.getByLabel('btn-ok').click()
  await expect(page.getByText('Processing...')).toBeVisible()
  release()
  await expect(page.getByText('Berhasil memblokir pengguna')).toBeVisible()
  await expect(page.getByText('Blokir Pengguna', { exact: true })).toHaveCount(0)
  await expect(page.getByLabel('btn-more')).toHaveCount(0)
})

test('a guest who blocks a user gets the login, and then the block is saved', async ({ page }) => {
  await open(page, profile, classic)
  await pressBlock(page)
  await page.getByLabel('btn-ok').click()
  await expect(page).toHaveURL(/login/)
  await expect(page.getByText('Blokir Pengguna', { exact: true })).toHaveCount(0)
  await expect(page.getByText('sedang terjadi kesalahan')).toHaveCount(0)
  await page.getByLabel('text-form-input-email', { exact: true }).fill('sari@lorvanta.example')
  await page.getByLabel('text-form-input-password', { exact: true }).fill('Rahasia123')
  await page.keyboard.press('Enter')
  await expect(page.getByText('Berhasil memblokir pengguna')).toBeVisible()
  await expect(page.getByLabel('btn-more')).toHaveCount(0)
})

test('a reader whose session has expired gets the login when unblocking a user, and then the change is saved', async ({
  page,
  control,
}) => {
  const email = 'pengikut@lorvanta.example'
  await open(page, '/nadiafitri', { ...classic, ...(await signIn(control, email)) })
  await page.getByText('Buka Blokir', { exact: true }).click()
  await control('forget')
  await page.getByLabel('btn-ok').click()
  await expect(page).toHaveURL(/login/)
  await expect(page.getByText('Konfirmasi')).toHaveCount(0)
  await page.getByLabel('text-form-input-email', { exact: true }).fill(email)
  await page.getByLabel('text-form-input-password', { exact: true }).fill('Rahasia123')
  await page.keyboard.press('Enter')
  await expect(page.getByText('Berhasil membuka blokir pengguna')).toBeVisible()
  await expect(page.getByText('Ikuti', { exact: true })).toBeVisible()
})

test('a reader who has blocked the allowed number of users gets an error in place of the confirmation', async ({
  page,
  control,
}) => {
  await open(page, profile, {
    ...classic,
    ...(await signIn(control, 'pemblokir@lorvanta.example')),
  })
  await pressBlock(page)
  await expect(page.getByText(limit)).toBeVisible()
  await expect(page.getByText('Blokir Pengguna', { exact: true })).toHaveCount(0)
})

for (const [message, banner] of [
  ['reached maximum block count', limit],
  ['internal', 'Maaf, sedang terjadi kesalahan'],
]) {
  test(`a block that fails with "${message}" shows its error`, async ({ page, control }) => {
    await control('fail', { operation: 'blockUser', with: 'error', message })
    await open(page, profile, { ...classic, ...(await signIn(control)) })
    await pressBlock(page)
    await page.getByLabel('btn-ok').click()
    await expect(page.getByText(banner)).toBeVisible()
    await expect(page.getByText('Konfirmasi')).toHaveCount(0)
    await expect(page.getByLabel('btn-more')).toBeVisible()
  })
}
