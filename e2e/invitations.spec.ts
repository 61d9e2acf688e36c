/*
 * Follows invitation links through a login or the creation of a password up to the confirmation,
 * for members and for people without an account. `control('invite')` creates the invitation and
 * returns the path to open, so it comes first. The tests in the loop run once for each entry of
 * `interfaces`, whose `stored` values are passed to `open`. Two more cases cover a lost response
 * and a confirmation that returns false.
 */
import { expect, type Route } from '@playwright/test'
import {
  agreeToTerms,
  choosePassword,
  interfaces,
  logIn,
  openMail,
  visibleText,
} from './accountSteps'
import { open, overrideField, signIn, test } from './sandbox'

const sari = 'sari@lorvanta.example'

for (const { name, stored, homeTab } of interfaces) {
  test(`${name}: an invitation can be confirmed only after a login with the invited account`, async ({
    page,
    control,
  }) => {
    const { path } = await control<{ path: string }>('invite', { email: sari })
    await open(page, path, stored)
    await expect(visibleText(page, 'Kamu Harus Login')).toBeVisible()
    await page.getByLabel('btn-ok').click()
    await expect(page).toHaveURL(/login/)
    // Going back has to leave the login. An invitation page that sent the reader straight there
    // again would fail here.
    await page.goBack()
    await expect(page).not.toHaveURL(/login/)
    await openMail(page, control, sari)
    await page.getByLabel('btn-ok').click()
    await expect(page).toHaveURL(/login/)
    // Logs in with an account that wasn't invited. Switching accounts must close the message and
    // ask for a login again, not confirm the invitation for the wrong reader.
    await logIn(page, 'bima@lorvanta.example')
    await visibleText(page, 'Ganti Akun').click()
    await expect(visibleText(page, 'Akun Tidak Sesuai')).toBeHidden()
    await expect(page).toHaveURL(/login/)
    await logIn(page, sari)
    const operation = 'confirmPublisherUserByInvitationToken'
    // The response to the confirmation is lost once, and the reader must still see a success.
    await control('fail', { operation, with: 'lost', times: '1' })
    await visibleText(page, 'Ya').click()
    await expect(visibleText(page, 'Kamu berhasil terdaftar sebagai pembaca')).toBeVisible()

    // The same mail is opened a second time. The invitation has been used by now, so it must be
    // refused.
    await openMail(page, control, sari)
    await expect(
      visibleText(page, 'Terjadi kesalahan atau undangan sudah tidak berlaku'),
    ).toBeVisible()
  })

  test(`${name}: somebody without an account joins by creating a password`, async ({
    page,
    control,
  }) => {
    // The role decides the wording of the success: a contributor becomes a "penulis", while the
    // invitations without `as` make a "pembaca".
    const invitation = { email: 'wulan@surel.example', as: 'contributor' }
    // Delays the code of `InvitationCheck` until after the login, as on a slow connection.
    const check = new Promise<Route>(resolve => page.route(/InvitationCheck/, resolve))
    await open(page, (await control<{ path: string }>('invite', invitation)).path, stored)
    await choosePassword(page, 'Rahasia456')
    await expect(visibleText(page, 'Kamu berhasil terdaftar sebagai penulis')).toBeVisible()
    // The elements of the array are evaluated in order, so the wait for the event is in place
    // before the held request continues. The other way round, a fast response could be missed.
    await Promise.all([
      page.waitForEvent('requestfinished', request => /InvitationCheck/.test(request.url())),
      (await check).continue(),
    ])
    await agreeToTerms(page)
    await page.getByRole('tab', { name: homeTab }).click()
    // The check has run late, when the new account was already logged in. It must not take its
    // owner for another member who has to log out.
    await expect(visibleText(page, /^Kamu harus logout/)).toBeHidden()
  })

  test(`${name}: a link for a new account asks a member to log out first`, async ({
    page,
    control,
  }) => {
    const { path } = await control<{ path: string }>('invite', { email: 'wulan@surel.example' })
    await open(page, path, { ...stored, ...(await signIn(control)) })
    await expect(visibleText(page, /^Kamu harus logout/)).toBeVisible()
    await visibleText(page, 'Tutup').click()
    // Changing the tab shows that the closed message doesn't come back on another page.
    await page.getByRole('tab', { name: homeTab }).click()
    await expect(visibleText(page, /^Kamu harus logout/)).toBeHidden()
  })
}

test('a new account can log in although the response to its creation was lost', async ({
  page,
  control,
}) => {
  const email = 'wulan@surel.example'
  const { path } = await control<{ path: string }>('invite', { email })
  await open(page, path)
  const service = '/auth/user/verify_registration_by_invitation'
  // The account is created, but the page never gets the response. The reader therefore logs in by
  // hand with the password just chosen.
  await control('fail', { path: service, with: 'lost', times: '1' })
  await choosePassword(page, 'Rahasia456')
  await expect(visibleText(page, 'Kamu berhasil terdaftar sebagai pembaca')).toBeVisible()
  await logIn(page, email, 'Rahasia456')
  await agreeToTerms(page)
})

test('an invitation whose confirmation returns false shows an error', async ({ page, control }) => {
  const { path } = await control<{ path: string }>('invite', { email: sari })
  // Set before `open`, so that it is in place when the confirmation is sent. The response arrives
  // without an error, and its value alone must lead to the message.
  await overrideField(page, 'ConfirmPublisherUserByInvitationToken', false)
  await open(page, path, await signIn(control))
  await visibleText(page, 'Ya').click()
  await expect(
    visibleText(page, 'Terjadi kesalahan atau undangan sudah tidak berlaku'),
  ).toBeVisible()
})
