/*
 * Goes through logins by phone number, the creation of an account and the change of a number, from
 * the typed digits to the page that follows. `control` fails, loses or holds back a named
 * operation, and has to be called before the step that sends it. Events of the device, such as the
 * back button, a link or a tapped notification, are triggered through `globalThis.lorvantaTest`
 * inside the page. Several tests end by checking where the reader lands, because a late or failed
 * response must not open a wrong page.
 */
import { expect, type Page } from '@playwright/test'
import { interfaces, openLink, tapTwice, verifyNumber } from './accountSteps'
import { open, signIn, test } from './sandbox'

/**
 * The match is exact, because a label that only contains the name would be found too.
 */
const field = (page: Page, name: string) => page.getByLabel(`text-${name}`, { exact: true })

test('a guest’s reaction is saved after a login by phone', async ({ page }) => {
  await open(page, '/newest')
  const count = page.getByText(/^\d+ reaksi$/).first()
  // `parseInt` stops at the first character that isn't a digit: "12 reaksi" gives 12, and the test
  // later looks for "13 reaksi".
  const before = Number.parseInt(await count.innerText(), 10)
  await page.getByTestId('add-emoji').first().click()
  await page.getByRole('button', { name: '👍' }).click()
  await page.getByLabel('login-phone-number').click()
  await verifyNumber(page, '081200000001')
  await expect(page.getByText('Kamu berhasil masuk')).toBeVisible()
  await expect(page.getByText(`${before + 1} reaksi`, { exact: true })).toBeVisible()
  await expect(page).toHaveURL(/newest/)
})

test('a login with a new number creates an account and shows the form for its profile', async ({
  page,
}) => {
  await open(page, '/login/phone-number')
  await verifyNumber(page, '081299998888')
  await page.getByLabel('button-tnc-agree').click()
  await expect(page.getByLabel('modal-tnc-title')).toBeHidden()
  await field(page, 'input-name').fill('Wulan')
  // Seven characters, so the form has to refuse it and stay open for the longer text.
  await field(page, 'input-biography').fill('Singkat')
  await page.getByText('Simpan').click()
  await expect(page.getByText('Minimal 10 karakter')).toBeVisible()
  await field(page, 'input-biography').fill('Pembaca baru dari Kendari')
  await page.getByText('Simpan').click()
  await expect(page.getByText('Akun kamu berhasil dibuat')).toBeVisible()
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible()
})

test('wrong numbers and codes show errors, and a new code can be requested after a minute', async ({
  page,
}) => {
  await open(page, '/login/phone-number')
  const number = field(page, 'input-phone-number')
  const submit = page.getByText('Lanjutkan')
  await number.fill('0812')
  await submit.click()
  await expect(page.getByText('Minimal 8 karakter')).toBeVisible()
  // Ten digits are enough for the check of the length, so this number gets as far as the next
  // check, which refuses it.
  await number.fill('0215550123')
  await submit.click()
  await expect(page.getByText('Hanya dapat menerima nomor Indonesia')).toBeVisible()
  // The same number as 081200000001 in the other tests. It is accepted without its leading zero.
  await number.fill('81200000001')
  await submit.click()
  await field(page, 'input-OTP').fill('111111')
  await field(page, 'input-OTP').press('Enter')
  await expect(page.getByText('Kode Verifikasi Salah')).toBeVisible()
  await expect(page.getByText('Tunggu dalam')).toBeVisible()
  // The countdown has to survive the reload. If it were kept only in the page's memory, nothing
  // would be left of it here.
  await page.reload()
  await expect(page.getByText(/00:[0-5]\d detik/)).toBeVisible()
})

test('a user changes their phone number and verifies it', async ({ page, control }) => {
  await open(page, '/profile/settings/phone-number', await signIn(control))
  await expect(field(page, 'input-phone-number')).toHaveValue('81200000001')
  await field(page, 'input-phone-number').fill('081277776666')
  await page.getByText('Simpan').click()
  // The response of the update is lost once, and the button is tapped twice. Neither may lead to a
  // second message, which the count at the end of the test checks.
  await control('fail', { operation: 'updateCurrentUser', with: 'lost', times: '1' })
  await tapTwice(page.getByLabel('btn-ok'))
  await control('fail', { operation: 'verifyUserPhone', with: '503', times: '1' })
  await field(page, 'input-OTP').fill('123456')
  await page.getByLabel('btn-submit-verify-otp').click()
  await expect(page.getByText(/^Maaf, sedang terjadi kesalahan/)).toBeVisible()
  // The code itself was accepted already, and must still be enough.
  await control('fail', { operation: 'verifyUserPhone', with: 'lost', times: '1' })
  await page.getByLabel('btn-submit-verify-otp').click()
  await expect(page.getByText('Nomor handphone berhasil diverifikasi')).toBeVisible()
  // The typed 0812… is stored in its international form, with +62 in place of the zero, so the
  // message has to be looked up that way.
  expect(await control('mails', { to: '+6281277776666' })).toHaveLength(1)
})

test('a login that fails after the right code shows an error, and returns to the phone number', async ({
  page,
  control,
}) => {
  await open(page, '/login/phone-number')
  await expect(field(page, 'input-phone-number')).toBeVisible()
  // Set only when the form is visible, so that the failure hits the login and not the first load
  // of the page.
  await control('fail', { operation: 'findCurrentUser', with: 'error' })
  await verifyNumber(page, '081200000001')
  await expect(page.getByText(/^Maaf, sedang terjadi kesalahan/)).toBeVisible()
  await expect(field(page, 'input-phone-number')).toBeVisible()
})

test('a response that arrives after the reader has gone back opens no page', async ({
  page,
  control,
}) => {
  await open(page, '/menu')
  const goBack = () => page.evaluate(() => globalThis.lorvantaTest.backButton.press())
  const openLogin = () =>
    page.evaluate(() => globalThis.lorvantaTest.links.open('lorvanta://login/phone-number'))

  await openLogin()
  // With this delay the response is held back until `control('heal')`, so the reader can leave
  // while the request is still open.
  await control('fail', { operation: 'createOTPAndSendSMS', delay: 'heal' })
  await field(page, 'input-phone-number').fill('081200000001')
  await page.getByText('Lanjutkan').click()
  await expect(page.getByText('Memuat')).toBeVisible()
  await goBack()
  await expect(page.getByText('Memuat')).toBeHidden()
  // The wait starts before `heal`, which releases the response at once. `finished` then makes sure
  // that its body has arrived before the test goes on.
  const response = page.waitForResponse(/graphql/)
  await control('heal')
  await (await response).finished()

  await page.getByText('Mode Gelap').click()
  await expect(page.getByText('Mengikuti Sistem')).toBeVisible()
  // A single press must lead from the dark mode page to the menu. A login page opened by the late
  // response would be found in between.
  await goBack()
  await expect(page.getByRole('tab', { name: 'Menu' })).toBeVisible()
  await expect(page).toHaveURL(/menu/)
})

for (const { name, stored } of interfaces) {
  test(`${name}: if a notification opens a page during a login by phone, the pages of the login are removed below it`, async ({
    page,
    control,
  }) => {
    await open(page, '/menu', stored)
    await expect(page.getByText('Mode Gelap')).toBeVisible()
    await openLink(page, '/login')
    await page.getByLabel('login-phone-number').click()
    // Keeps the login unfinished while the notification is tapped. It completes only after the
    // other page has opened, and must then leave that page on top.
    await control('fail', { operation: 'createSessionByPhone', delay: 'heal' })
    await verifyNumber(page, '081200000001')
    await expect(page).toHaveURL(/profile$/)
    await page.evaluate(() =>
      globalThis.lorvantaTest.push.tap({
        additionalData: { object_type: 'quickStory', story_slug: 'a' },
      }),
    )
    await expect(page).toHaveURL(/quickpost/)
    await control('heal')
    await expect(page.getByText('Kamu berhasil masuk')).toBeVisible()
    await expect(page).toHaveURL(/quickpost/)
    // One press reaches the menu, so the pages of the login are no longer in between. The name
    // shown there proves that the login itself was kept.
    await page.evaluate(() => globalThis.lorvantaTest.backButton.press())
    await expect(page).toHaveURL(/menu/)
    await expect(page.getByText('Sari Melati')).toBeVisible()
  })
}
