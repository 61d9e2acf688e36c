/*
 * Fills in, sends and revisits the forms embedded in two pages, with a backend that the tests
 * steer through `control`. Tests for members pass the result of `signIn` to `open`, and then work
 * on the locator from `getForm`. `control` sets faults, ends the session or lists the received
 * requests. A fault has to be set before the click that sends the request it is meant for.
 */
import { expect, type Page } from '@playwright/test'
import { logIn, openLink } from './accountSteps'
import { open, signIn, test } from './sandbox'
import { scrollTo } from './scrollTo'

// Jayapura is east of Jakarta. Just after midnight there, it is still the day before in Jakarta, whose dates the app
// must show.
test.use({ timezoneId: 'Asia/Jayapura' })

const path = '/siapa-saja/lomba-foto'

/**
 * The page at `path` also has a form whose period is over, and the filter leaves it out. A locator
 * is looked up again at each use, so the result still works after a reload or after going back.
 */
const getForm = (page: Page) => page.getByTestId('form').filter({ hasNotText: 'sudah berakhir' })

async function chooseFile(page: Page, opener: () => Promise<void>, name: string, mimeType: string) {
  // Starts to wait before `opener` runs, because the event fires once and a later wait would miss
  // it. Awaiting it here would block, as nothing has opened the chooser yet.
  const chooser = page.waitForEvent('filechooser')
  await opener()
  // A picture needs real PNG bytes to be displayed, and a screenshot supplies them. Other files
  // hold three bytes of text, so only their name and type tell them apart.
  const buffer = mimeType === 'image/png' ? await page.screenshot() : Buffer.from('isi')
  await (await chooser).setFiles({ name, mimeType, buffer })
}

test('a form shows which fields are missing, and can be sent only once', async ({
  page,
  control,
}) => {
  await open(page, path, await signIn(control))
  const form = getForm(page)
  await expect(form.getByLabel('Nama lengkap')).toHaveValue('Sari Melati')
  await form.getByLabel('Nomor ponsel').fill('')
  // Typing key by key lets the field handle each character: the hyphen, the space and the x are
  // dropped, which leaves 08123456789.
  await form.getByLabel('Nomor ponsel').pressSequentially('0812-3456 x789')
  await expect(form.getByLabel('Nomor ponsel')).toHaveValue('08123456789')

  const send = form.getByText('Kirim', { exact: true })
  await scrollTo(page, send)
  await send.click()
  await expect(form.getByText('Tidak boleh kosong')).toHaveCount(5)
  // The button was scrolled into view for the click, so a refused form has to scroll back to its
  // first message by itself.
  await expect(form.getByText('Tidak boleh kosong').first()).toBeInViewport()
  await form.getByLabel('Kota asal').fill('Ende')
  // One message disappears as soon as its field is filled, without another click on the button: 5
  // becomes 4.
  await expect(form.getByText('Tidak boleh kosong')).toHaveCount(4)
  await form.getByLabel('Ceritakan pengalamanmu').fill('Kabut turun di danau.')
  await form.getByLabel('Jenis kelamin').selectOption('Perempuan')
  await form.getByLabel('Dari mana tahu acara ini?').selectOption('Teman')
  await form.getByText('Masukan tanggal').click()
  await page.locator('input[type=date]').fill('2026-08-17')
  await page.getByRole('button', { name: 'OK' }).click()
  await expect(form.getByText('17 Agustus 2026')).toBeVisible()

  const addFile = form.getByText('Add File (max. 10 MB)')
  // A click throws if its locator matches several elements, hence `first` while more than one
  // upload field is empty. The later clicks do without it, so they also need exactly one empty
  // field to be left.
  await addFile.first().click()
  await chooseFile(
    page,
    () => page.getByText('Choose from Library...').click(),
    'pagi.png',
    'image/png',
  )
  await expect(form.getByText('pagi.png')).toBeVisible()
  // The refused file must leave the field empty, or the next click would find no text to press.
  await chooseFile(page, () => addFile.click(), 'surat.exe', 'application/x-msdownload')
  await expect(form.getByText('pastikan file berjenis: .pdf')).toBeVisible()
  await chooseFile(page, () => addFile.click(), 'surat.pdf', 'application/pdf')
  await expect(form.getByText('surat.pdf')).toBeVisible()

  // The fault is used up by the first click. The second one must succeed with the same input,
  // without anything being filled in again.
  await control('fail', { operation: 'answerForm', with: 'error', times: '1' })
  await send.click()
  await expect(page.getByText('Gagal mengirim data')).toBeVisible()
  await send.click()
  await expect(page.getByText('Data berhasil terkirim')).toBeVisible()
  await expect(form.getByText('Terima kasih!')).toBeInViewport()

  type Sent = { variables: { answers: { answers: { value: string }[] } }[] }
  const sent = await control<Sent[]>('requests', { operation: 'answerForm' })
  const file = expect.stringContaining('/files/unggahan-')
  // Takes the last request, since the failed attempt is recorded as well. The values follow the
  // order of the fields, not the order in which the test filled them. A gender is sent as a code,
  // and a date as 2026-08-17 although the form shows 17 Agustus 2026.
  expect(sent.at(-1)?.variables[0].answers.answers.map(({ value }) => value)).toEqual([
    ...['Sari Melati', '08123456789', 'female', expect.any(String), '2026-08-17', 'Ende'],
    ...['Kabut turun di danau.', 'Teman', '', file, file],
  ])
  // A reload discards what the page holds in memory, so the thanks can't come from there.
  await page.reload()
  await expect(form.getByText('Terima kasih!')).toBeVisible()
})

for (const [name, reimagine] of [
  ['default', true],
  ['classic', false],
]) {
  const flags = { 'ff-override': JSON.stringify([['reimagine', reimagine]]) }

  test(`typed text stays in a form after scrolling away in the ${name} interface`, async ({
    page,
    control,
  }) => {
    await open(page, path, { ...flags, ...(await signIn(control)) })
    const town = getForm(page).getByLabel('Kota asal')
    await town.fill('Ende')
    await town.blur()
    await scrollTo(page, page.getByText('Periode sudah berakhir'))
    await scrollTo(page, page.getByText('Belum ada komentar'))
    // The field now lies above the viewport, hence the negative step.
    await scrollTo(page, town, -400)
    await expect(town).toHaveValue('Ende')
  })
}

test('typed text stays in a form when the session expires', async ({ page, control }) => {
  await open(page, path, await signIn(control))
  const town = getForm(page).getByLabel('Kota asal')
  await scrollTo(page, town)
  await town.fill('Ende')
  // The session ends while the town is typed but not sent. The settings then ask for a login,
  // which has to be complete before the test goes back to the form.
  await control('forget')
  await openLink(page, '/profile/settings')
  await logIn(page, 'sari@lorvanta.example')
  await expect(page.getByText('Data Diri', { exact: true })).toBeVisible()
  await page.goBack()
  await expect(town).toBeVisible()
  await expect(town).toHaveValue('Ende')
})

test('a form whose response was lost counts as sent', async ({ page, control }) => {
  await open(page, '/siapa-saja/ada-resep-dan-formulir', await signIn(control))
  // Without `times` the fault isn't limited to one request, so a repeated attempt whose response
  // gets through can't explain the success.
  await control('fail', { operation: 'answerForm', with: 'lost' })
  const form = getForm(page)
  await scrollTo(page, form.getByLabel('Kota asal'))
  await form.getByLabel('Kota asal').fill('Ende')
  await form.getByLabel('Ceritakan pengalamanmu').fill('Kabut turun di danau.')
  await form.getByText('Kirim', { exact: true }).click()
  await expect(page.getByText('Data berhasil terkirim')).toBeVisible()
  await expect(form.getByText('Terima kasih!')).toBeInViewport()
})

test('a guest sees a login button in place of the form', async ({ page }) => {
  await open(page, path)
  // A guest still gets the element with the test id `form`, but with a button in it instead of the
  // fields.
  await expect(getForm(page).getByLabel('Nama lengkap')).toHaveCount(0)
  await getForm(page).getByText('Masuk / Daftar').click()
  await expect(page).toHaveURL(/login/)
})
