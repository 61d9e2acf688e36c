import { expect, type Page } from '@playwright/test'
import {
  agreeToTerms,
  field,
  interfaces,
  logIn,
  openLink,
  openMail,
  visibleText,
} from './accountSteps'
import { countRequests, eventsOf } from './reader'
import { open, signIn, test } from './sandbox'

const row = (page: Page, text: string) =>
  page.getByLabel('profile-settings-card').filter({ hasText: text, visible: true }).first()

async function saveAddress(page: Page, placeholder: string, address: string) {
  await field(page, placeholder).fill(address)
  await page.getByLabel('btn-save').last().click()
  await page.getByLabel('btn-ok').click()
}

for (const { name, stored, homeTab } of interfaces) {
  test(`${name}: a backup address is added, verified and removed`, async ({ page, control }) => {
    const backup = 'Masukkan email cadangan'
    await open(page, '/profile/settings', { ...stored, ...(await signIn(control)) })
    await row(page, 'Email').click()
    await saveAddress(page, backup, 'bima@lorvanta.example')
    await expect(visibleText(page, 'Silakan gunakan email lain')).toBeVisible()
    await expect(field(page, backup)).toHaveValue('bima@lorvanta.example')
    await saveAddress(page, backup, 'Cadangan@surel.example')
    await expect(visibleText(page, /telah dikirim ke cadangan@surel.example$/)).toBeVisible()

    await control('fail', { operation: 'resendNewUserEmail', with: 'error', times: '1' })
    await visibleText(page, 'Kirim ulang').click()
    await expect(visibleText(page, /^Maaf, sedang terjadi kesalahan/)).toBeVisible()
    await visibleText(page, 'Kirim ulang').click()
    await expect(visibleText(page, /^Kirim ulang dalam/)).toBeVisible()

    await control('fail', { path: '/auth/user/email/verify', with: 'lost', times: '1' })
    await openMail(page, control, 'cadangan@surel.example')
    await expect(visibleText(page, 'Email sudah terverifikasi')).toBeVisible()
    await row(page, 'Email').click()
    await expect(field(page, backup)).toHaveValue('cadangan@surel.example')
    const adds = await countRequests(control, 'addNewUserEmail')
    await control('fail', { operation: 'deleteUserEmail', with: '503', times: '1' })
    await saveAddress(page, backup, 'sari@lorvanta.example')
    await expect(visibleText(page, /^Maaf, sedang terjadi kesalahan/)).toBeVisible()
    expect(await countRequests(control, 'addNewUserEmail')).toBe(adds)
    // Saving removes the old backup email before it adds the new one. Here adding fails after the removal, so the next
    // attempt only adds.
    await saveAddress(page, backup, 'sari@lorvanta.example')
    await expect(
      visibleText(page, /^Email cadangan lama sudah dihapus.*gunakan email lain$/),
    ).toBeVisible()
    await expect(field(page, backup)).toHaveValue('sari@lorvanta.example')
    await control('fail', { operation: 'addNewUserEmail', with: 'lost', times: '1' })
    await saveAddress(page, backup, 'baru@surel.example')
    await expect(visibleText(page, /telah dikirim ke baru@surel.example$/)).toBeVisible()
    await openMail(page, control, 'baru@surel.example')
    await expect(visibleText(page, 'Email sudah terverifikasi')).toBeVisible()
    await row(page, 'Email').click()
    await expect(field(page, backup)).toHaveValue('baru@surel.example')

    // The dialog can be closed while the request is in flight.
    await control('fail', { operation: 'deleteUserEmail', delay: '3000', times: '1' })
    await saveAddress(page, backup, '')
    await page.getByLabel('btn-close-modal').click()
    await expect(visibleText(page, 'Memuat')).toBeVisible()
    await expect(visibleText(page, 'Email cadangan berhasil dikosongkan')).toBeVisible()
    await expect(page.getByText('Data Diri', { exact: true })).toHaveCount(1)
  })

  test(`${name}: the password is changed, and then the account deleted`, async ({
    page,
    control,
  }) => {
    await open(page, '/profile/settings', stored)
    await logIn(page, 'sari@lorvanta.example')
    await row(page, 'Password').click()
    const choose = async (password: string) => {
      await field(page, 'Masukkan password baru').fill(password)
      await field(page, 'Ulangi password baru').fill(password)
      await visibleText(page, 'Simpan').click()
    }
    const instruction = page.getByText('Password harus kombinasi huruf besar dan angka.')
    await field(page, 'Masukkan password lama').fill('Keliru123')
    await control('fail', { path: '/auth/user/password/set', with: '503', times: '1' })
    await choose('rahasia456')
    await expect(visibleText(page, /^Maaf, sedang terjadi kesalahan/)).toBeVisible()
    await expect(instruction).toHaveCount(1)
    await visibleText(page, 'Simpan').click()
    await expect(instruction).toHaveCount(2)
    await control('expire')
    await choose('Rahasia456')
    await expect(visibleText(page, 'Password salah')).toBeVisible()
    await field(page, 'Masukkan password lama').fill('Rahasia123')
    await control('fail', { path: '/auth/user/password/set', with: 'lost', times: '1' })
    await visibleText(page, 'Simpan').click()
    await visibleText(page, 'Oke').click()

    await row(page, 'Hapus Akun').click()
    await expect(visibleText(page, 'Batal')).toBeVisible()
    await visibleText(page, 'Hapus Akun').click()
    await expect(visibleText(page, 'Tidak boleh kosong')).toBeVisible()
    await visibleText(page, 'Alasan lainnya').click()
    await field(page, 'Tulis alasan anda').fill('Pindah kota')
    const operation = 'sendAccountDeletionVerificationEmail'
    await control('fail', { operation, with: '503', times: '1' })
    await visibleText(page, 'Hapus Akun').click()
    await expect(visibleText(page, /^Maaf, sedang terjadi kesalahan/)).toBeVisible()
    await visibleText(page, 'Hapus Akun').click()
    await field(page, 'Masukkan kode verifikasi').fill('111111')
    await visibleText(page, 'Verifikasi').click()
    await expect(visibleText(page, 'Kode verifikasi salah.')).toBeVisible()
    const [{ code }] = await control<{ code: string }[]>('mails', { to: 'sari@lorvanta.example' })
    await field(page, 'Masukkan kode verifikasi').fill(code)
    await visibleText(page, 'Verifikasi').click()
    await visibleText(page, 'Batal').click()
    await visibleText(page, 'Verifikasi').click()
    await control('fail', { operation: 'deleteMyAccount', with: 'lost', times: '1' })
    await visibleText(page, 'Ya, Hapus Akun').click()
    await expect(visibleText(page, 'Berhasil Hapus Akun')).toBeVisible()
    await visibleText(page, 'Ya').click()
    await expect(page.getByRole('tab', { name: homeTab })).toBeVisible()
    await expect
      .poll(() => page.evaluate(() => localStorage.getItem('default\\access_token')))
      .toBeNull()

    await openLink(page, '/register')
    await field(page, 'Email').fill('sari@lorvanta.example')
    await field(page, 'Email').blur()
    await page.getByLabel('btn-submit-register').click()
    await expect(visibleText(page, /^Selamat! Anda sudah terdaftar/)).toBeVisible()
    const senders = async (type: string) =>
      (await eventsOf(page, control, type)).map(event => Boolean(event.user_id))
    await expect.poll(() => senders('click_submit_password')).toEqual([true, true, true, true])
    await expect.poll(() => senders('click_submit_email')).toEqual([false])
  })
}

test('a deletion that fails after the session has ended is not reported as done', async ({
  page,
  control,
}) => {
  await open(page, '/profile/settings/delete-account', await signIn(control))
  await visibleText(page, 'Alasan lainnya').click()
  await visibleText(page, 'Hapus Akun').click()
  await expect(field(page, 'Masukkan kode verifikasi')).toBeVisible()
  const [{ code }] = await control<{ code: string }[]>('mails', { to: 'sari@lorvanta.example' })
  await field(page, 'Masukkan kode verifikasi').fill(code)
  await visibleText(page, 'Verifikasi').click()
  const confirm = visibleText(page, 'Ya, Hapus Akun')
  await expect(confirm).toBeVisible()
  await control('forget')
  await control('fail', { operation: 'deleteMyAccount', with: '503' })
  await confirm.click()
  await expect(visibleText(page, 'Gagal melakukan proses hapus akun')).toBeVisible()
})

for (const { name, stored } of interfaces) {
  test(`${name}: typed text stays in the forms after a login for an expired session`, async ({
    page,
    control,
  }) => {
    await open(page, '/profile/edit', { ...stored, ...(await signIn(control)) })
    const profileName = page.getByLabel('text-input-name')
    await profileName.fill('Sari Baru')
    await control('forget')
    await visibleText(page, 'Simpan Perubahan').click()
    await logIn(page, 'sari@lorvanta.example')
    await expect(profileName).toHaveValue('Sari Baru')
    await visibleText(page, 'Simpan Perubahan').click()
    await expect(visibleText(page, 'Perubahan berhasil di simpan')).toBeVisible()

    await openLink(page, '/profile/settings/email')
    await control('forget')
    await saveAddress(page, 'Masukkan email cadangan', 'cadangan@surel.example')
    await expect(page.getByRole('textbox', { name: 'text-form-input-email' })).toBeVisible()
    await expect(page.getByLabel('btn-ok')).toBeHidden()
    await logIn(page, 'sari@lorvanta.example')
    await expect(field(page, 'Masukkan email cadangan')).toHaveValue('cadangan@surel.example')

    await openLink(page, '/profile/settings/password')
    await field(page, 'Masukkan password lama').fill('Rahasia123')
    await field(page, 'Masukkan password baru').fill('Rahasia456')
    await field(page, 'Ulangi password baru').fill('Rahasia456')
    await control('forget')
    await visibleText(page, 'Simpan').click()
    await logIn(page, 'sari@lorvanta.example')
    await expect(field(page, 'Ulangi password baru')).toHaveValue('Rahasia456')
    await visibleText(page, 'Simpan').click()
    await visibleText(page, 'Oke').click()
  })
}

for (const { name, stored } of interfaces) {
  test(`${name}: a save on a slow line doesn’t change the account of the next reader`, async ({
    page,
    control,
  }) => {
    await open(page, '/profile/edit', { ...stored, ...(await signIn(control)) })
    await page.getByLabel('text-input-name').fill('Sari Baru')
    const firstStep = page.waitForResponse(response =>
      Boolean(response.request().postData()?.includes('findCurrentUser')),
    )
    await control('fail', { operation: 'findCurrentUser', delay: 'heal', times: '1' })
    await visibleText(page, 'Simpan Perubahan').click()
    await expect.poll(() => countRequests(control, 'findCurrentUser')).toBeGreaterThan(1)
    await control('forget')
    await openLink(page, '/notifications')
    await logIn(page, 'rajin@lorvanta.example')
    await expect(visibleText(page, 'Temukan update terbaru soal')).toBeVisible()
    await control('heal')
    await firstStep

    await openLink(page, '/profile/edit')
    await expect(page.getByLabel('text-input-name').last()).toHaveValue('Dewi Anindita')
    expect(await countRequests(control, 'updateCurrentUser')).toBe(0)
  })
}

for (const { name, stored } of interfaces) {
  test(`${name}: text that was typed in a form is still there after a login by phone`, async ({
    page,
    control,
  }) => {
    await open(page, '/profile/edit', { ...stored, ...(await signIn(control)) })
    const profileName = page.getByLabel('text-input-name')
    await profileName.fill('Sari Baru')
    await control('forget')
    await visibleText(page, 'Simpan Perubahan').click()
    await page.getByRole('button', { name: 'login-phone-number' }).click()
    await page.getByLabel('text-input-phone-number', { exact: true }).fill('081200000001')
    await visibleText(page, 'Lanjutkan').click()
    await page.getByLabel('text-input-OTP', { exact: true }).fill('123456')
    await page.getByLabel('btn-submit-verify-otp').click()
    await expect(profileName).toHaveValue('Sari Baru')
    await visibleText(page, 'Simpan Perubahan').click()
    await expect(visibleText(page, 'Perubahan berhasil di simpan')).toBeVisible()
  })

  test(`${name}: a page for members opens after a guest has logged in by phone`, async ({
    page,
  }) => {
    await open(page, '/profile/settings/email', stored)
    await page.getByRole('button', { name: 'login-phone-number' }).click()
    await page.getByLabel('text-input-phone-number', { exact: true }).fill('081200000001')
    await visibleText(page, 'Lanjutkan').click()
    await page.getByLabel('text-input-OTP', { exact: true }).fill('123456')
    await page.getByLabel('btn-submit-verify-otp').click()
    await expect(field(page, 'Masukkan email cadangan')).toBeVisible()
  })
}

test('an account created by phone needs an email before it gets a password and can be deleted', async ({
  page,
  control,
}) => {
  const email = 'wulan@surel.example'
  await open(page, '/login/phone-number')
  await field(page, 'Nomor Handphone').fill('081299998888')
  await visibleText(page, 'Lanjutkan').click()
  await field(page, 'Kode OTP').fill('123456')
  await visibleText(page, 'Verifikasi').click()
  await agreeToTerms(page)
  await openLink(page, '/profile/settings')
  await row(page, 'Hapus Akun').click()
  await visibleText(page, 'Mengerti').click()
  await expect(row(page, 'Password')).toBeHidden()

  await row(page, 'Email').click()
  await saveAddress(page, 'Masukkan email', email)
  await expect(visibleText(page, 'Verifikasi email')).toBeVisible()
  await openMail(page, control, email)
  await expect(row(page, email)).toContainText('Terverifikasi')
  await row(page, 'Password').click()
  await field(page, 'Masukkan password baru').fill('Rahasia456')
  await field(page, 'Ulangi password baru').fill('Rahasia456')
  await visibleText(page, 'Simpan').click()
  await visibleText(page, 'Oke').click()
  await expect(row(page, 'Password')).toContainText('*******')
  await row(page, 'Hapus Akun').click()
  await expect(visibleText(page, 'Alasan lainnya')).toBeVisible()
})
