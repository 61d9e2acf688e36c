import { expect, type Page } from '@playwright/test'
import sharp from 'sharp'
import { openLink } from './accountSteps'
import { type Control, setConnected, test, toLocalhost } from './sandbox'
import {
  button,
  expectLastSave,
  expectNoSocket,
  findStory,
  interfaces,
  logInAs,
  openAs,
  text,
  typeAfter,
} from './writing'

const summary = 'Sebuah ringkasan yang panjangnya sudah lebih dari lima puluh karakter.'
const gif = Buffer.from('R0lGODlhAQABAIAAAAUEBAAAACwAAAAAAQABAAACAkQBADs=', 'base64')

async function pickPicture(
  page: Page,
  name: string,
  mimeType: string,
  buffer: Buffer,
  source = 'Choose from Library...',
) {
  await button(page, 'Gambar').click()
  const choosing = page.waitForEvent('filechooser')
  await button(page, source).click()
  await (await choosing).setFiles({ name, mimeType, buffer })
}

async function changeSetting(page: Page, row: string, change: () => Promise<void>) {
  await text(page, row).click()
  await change()
  await page.goBack()
  await expect(page).toHaveURL(/pre-publish$/)
}

async function fillInSettings(page: Page) {
  await changeSetting(page, 'Summary Social (harus', () =>
    page.getByRole('textbox', { name: 'Summary Social' }).fill(summary),
  )
  await changeSetting(page, 'Channel (harus', () => page.getByRole('radio').first().click())
}

async function acceptAndPublish(page: Page) {
  await button(page, 'Selanjutnya').click()
  await expect(button(page, 'Kirim Tulisan')).toBeDisabled()
  await text(page, 'Saya sudah membaca').click()
  await button(page, 'Kirim Tulisan').click()
}

/** The server publishes the story or submits it for moderation, but its response is lost. */
async function publishWithoutResponse(
  page: Page,
  control: Control,
  writer: string,
  operation: string,
) {
  await openAs(page, control, writer, '/my-content')
  await text(page, 'Catatan dari Peron Dua').click()
  await typeAfter(page, 'Kereta terlambat', '!')
  // The new title gives the story another slug than the draft's.
  await typeAfter(page, 'Catatan dari Peron', 'Lagi: ', 'Control+Home')
  await button(page, 'Selanjutnya').click()
  await fillInSettings(page)
  let isLost = false
  await page.route(/graphql/, async route => {
    const request = route.request()
    if (isLost || !request.postData()?.includes(operation)) return route.fallback()
    const response = await route.fetch({ url: toLocalhost(request.url()) })
    isLost = (await response.text()).includes('"data"')
    return isLost ? route.abort() : route.fulfill({ response })
  })
  await acceptAndPublish(page)
  await button(page, 'Continue Writing').click()
}

for (const [name, stored] of Object.entries(interfaces)) {
  test(`${name}: a story is written, published and revised`, async ({ page, control }) => {
    await openAs(page, control, 'kolumnis', '/menu', stored)
    await text(page, 'Buat Tulisan').click()
    await expect(findStory(page)).toHaveAttribute('contenteditable', 'true')
    await expect(page).toHaveURL(/\/editor\/untitled-\w+$/)
    await findStory(page).locator('[data-slate-node=element]').first().click()
    await page.keyboard.type('Sore di Stasiun Kecil\nKereta datang ')
    await button(page, 'Tebal').click()
    await expect(findStory(page)).toBeFocused()
    await page.keyboard.type('terlambat\n')

    await button(page, 'Jenis teks').click()
    await text(page, 'Minor Subtitle').click()
    await expect(text(page, 'Minor Subtitle')).toBeHidden()
    await expect(findStory(page)).toBeFocused()
    await page.keyboard.type('Lalu hujan\n')

    await button(page, 'Tautan').click()
    await page.getByLabel('Link Text').fill('jadwalnya')
    await page.keyboard.press('Enter')
    await expect(page.getByLabel('URL', { exact: true })).toBeFocused()
    await page.keyboard.type('http://contoh.example')
    await button(page, 'Save').click()
    await expect(text(page, 'URL is not valid.')).toBeVisible()
    await page.getByLabel('URL', { exact: true }).fill('https://contoh.example/jadwal')
    await button(page, 'Save').click()
    await pickPicture(page, 'peron.gif', 'image/gif', gif)
    await expectLastSave(control).toMatch(
      /"bold".*Lalu hujan.*contoh\.example\/jadwal.*"figure".*peron\.gif/,
    )

    await button(page, 'Selanjutnya').click()
    await expect(text(page, 'Mark As')).toBeVisible()
    await button(page, 'Selanjutnya').click()
    await expect(text(page, /channel.tidak boleh kosong/)).toBeVisible()
    await button(page, 'Continue Writing').click()
    await fillInSettings(page)
    await changeSetting(page, 'Topic', async () => {
      await page.getByPlaceholder('Search topic').fill('kabar')
      await page.getByRole('checkbox', { name: 'Kabar Daerah' }).click()
    })

    await control('fail', {
      operation: 'publishDraftToStory',
      with: 'error',
      message: 'Coba lagi nanti',
      times: '1',
    })
    // The app must wait for the writer's rights. Without them it would submit the story for moderation.
    await control('fail', {
      operation: 'findCurrentUserResourceAbilities',
      delay: '2000',
      times: '1',
    })
    await acceptAndPublish(page)
    await button(page, 'Continue Writing').click()
    await button(page, 'Kirim Tulisan').click()
    await expect(page).toHaveURL(/kolumnis\.menulis\/sore-di-stasiun-kecil-/)
    await expect(text(page, 'terlambat')).toBeVisible()
    await expect(text(page, 'jadwalnya')).toBeVisible()
    await expectNoSocket(control)
    const address = page.url()

    if (name === 'classic') {
      await expect(text(page, 'Tingkatkan Jumlah Pembaca')).toBeVisible()
      await button(page, 'btn-close-modal').click()
    }
    await page.goBack()
    await text(page, 'Konten Saya').click()
    await text(page, 'Tayang 3').click()
    await expect(text(page, 'Sore di Stasiun Kecil')).toBeVisible()
    await page.getByText('Ubah', { exact: true }).nth(2).click()
    await typeAfter(page, 'Kereta datang', 'Ralat: tepat waktu.')
    await button(page, 'Selanjutnya').click()
    await button(page, 'PUBLISH').click()
    await expect(page).toHaveURL(address)
    await expect(text(page, 'Ralat: tepat waktu.')).toBeVisible()
  })

  test(`${name}: a rejected draft is submitted again and withdrawn`, async ({ page, control }) => {
    await openAs(page, control, 'pemula', '/my-content/rejected', stored)
    await text(page, /^Tampilkan Semua/).click()
    await expect(text(page, '• Tambahkan alamat')).toBeVisible()
    await text(page, 'Sepuluh Warung Terenak').click()
    await button(page, 'Mengerti').click()
    // The dialog has the keyboard focus until it has faded out.
    await expect(text(page, 'Mengerti')).toBeHidden()
    await typeAfter(page, 'Daftar ini', ' Alamatnya menyusul.')

    await control('limit', { submissions: '1' })
    await button(page, 'Selanjutnya').click()
    await expect(text(page, 'Tunggu, 1 kontenmu')).toBeVisible()
    await button(page, 'Save as Draft').click()
    await expect(text(page, 'Tunggu, 1 kontenmu')).toBeHidden()
    await control('limit', { submissions: '3' })
    const operation = 'ObtainCurrentUserPublicationSubmissionLimitationInfo'
    await control('fail', { operation, delay: 'heal' })
    await button(page, 'Selanjutnya').click()
    await expect(text(page, 'Selanjutnya')).toBeHidden()
    await control('heal')
    await expect(text(page, 'akan melalui proses moderasi')).toBeVisible()
    await acceptAndPublish(page)
    await expect(text(page, 'sudah masuk antrian')).toBeInViewport()
    await expect(text(page, 'Dimoderasi 2')).toBeVisible()
    await expect(text(page, 'Ditolak 1')).toBeVisible()

    await text(page, 'Sepuluh Warung Terenak').click()
    await expect(findStory(page)).toContainText('Alamatnya menyusul.')
    await expect(findStory(page)).toHaveAttribute('contenteditable', 'false')
    const withdrawal = 'withdrawStoryPublicationSubmissionByID'
    await control('fail', { operation: withdrawal, with: 'lost', times: '1' })
    await button(page, 'Batalkan').click()
    await button(page, 'Ya').click()
    await expect(text(page, 'Draf 3')).toBeVisible()
    await expect(text(page, 'Dimoderasi 1')).toBeVisible()
    await expect(text(page, 'Sepuluh Warung Terenak')).toBeInViewport()
    await expectNoSocket(control)
  })
}

test('a story goes to moderation if the writer’s rights can’t be fetched, and the app opens the list of moderated stories', async ({
  page,
  control,
}) => {
  await control('fail', { operation: 'findCurrentUserResourceAbilities', with: 'error' })
  await openAs(page, control, 'kolumnis', '/my-content')
  await text(page, 'Catatan dari Peron Dua').click()
  await typeAfter(page, 'Kereta terlambat', '!')
  await button(page, 'Selanjutnya').click()
  await fillInSettings(page)
  await acceptAndPublish(page)
  await expect(text(page, 'Dimoderasi 1')).toBeVisible()
  await expect(text(page, 'sudah masuk antrian')).toBeInViewport()
})

test('a picture that is too large or fails to upload shows an error', async ({ page, control }) => {
  await openAs(page, control, 'kolumnis', '/my-content')
  await text(page, 'Catatan dari Peron Dua').click()
  await typeAfter(page, 'Kereta terlambat', '!')
  await pickPicture(page, 'besar.gif', 'image/gif', Buffer.concat([gif, Buffer.alloc(2 ** 21)]))
  await expect(text(page, 'maximum size 2MB')).toBeVisible()
  await control('fail', { path: '/upload/image', with: '503' })
  await pickPicture(page, 'peron.gif', 'image/gif', gif)
  await expect(text(page, 'Gagal mengupload file')).toBeVisible()
  await expect(findStory(page).locator('img')).toHaveCount(0)
  await expect(button(page, 'Gambar')).toBeEnabled()
})

test('a photo from the camera is never too large for a story, however many details it has', async ({
  page,
  control,
}) => {
  await openAs(page, control, 'kolumnis', '/my-content')
  await text(page, 'Catatan dari Peron Dua').click()
  await findStory(page).getByText('Kereta terlambat').click()
  // At full quality its file would have more than 2 MB, even after it was scaled down.
  const noise = { type: 'gaussian', mean: 128, sigma: 20 } as const
  const size = { width: 2400, height: 1800, channels: 3 } as const
  const photo = sharp({ create: { ...size, background: 'gray', noise } }).jpeg()
  await pickPicture(page, 'IMG_1.jpg', 'image/jpeg', await photo.toBuffer(), 'Take Photo...')
  await expect(findStory(page).getByAltText('IMG_1.jpg')).toBeVisible()
})

test('publishing a revision waits for the picture that is still uploading', async ({
  page,
  control,
}) => {
  await control('fail', { path: '/upload/image', delay: '5000' })
  await openAs(page, control, 'ratna', '/editor/semua-jenis-isi')
  await typeAfter(page, 'Selesai. Bila', '!')
  await pickPicture(page, 'peron.gif', 'image/gif', gif)
  await button(page, 'Selanjutnya').click()
  await expect(button(page, 'Mengunggah gambar…')).toBeDisabled()
  await button(page, 'PUBLISH').click()
  await expect(page).not.toHaveURL(/editor/)
  const sent = await control('requests', { operation: 'publishDraftToStory' })
  expect(JSON.stringify(sent)).toContain('peron.gif')
})

test('leaving warns that a picture which is still uploading will be lost', async ({
  page,
  control,
}) => {
  await control('fail', { path: '/upload/image', delay: 'heal' })
  await openAs(page, control, 'kolumnis', '/my-content')
  await text(page, 'Catatan dari Peron Dua').click()
  await typeAfter(page, 'Kereta terlambat', '!')
  await pickPicture(page, 'peron.gif', 'image/gif', gif)
  await expect(text(page, 'Tersimpan')).toBeVisible()
  await button(page, 'Halaman sebelumnya').click()
  await expect(text(page, 'tanpa gambar yang masih diunggah')).toBeVisible()
  await button(page, 'Ya').click()
  await expect(page).toHaveURL(/my-content$/)
})

for (const [writer, operation, result] of [
  ['kolumnis', 'publishDraftToStory', /kolumnis\.menulis\/lagi-catatan-dari-peron-dua/],
  ['pemula', 'createStoryPublicationSubmission', /my-content\/pending$/],
] as const) {
  test(`after a lost response, a retry of ${operation} finds out that the first attempt has succeeded`, async ({
    page,
    control,
  }) => {
    await publishWithoutResponse(page, control, writer, operation)
    await button(page, 'Kirim Tulisan').click()
    await expect(page).toHaveURL(result)
    await expect(text(page, 'Catatan dari Peron Dua')).toBeInViewport()
  })
}

test('a writer can type and leave after a submission whose response was lost, and the words are saved', async ({
  page,
  control,
}) => {
  await publishWithoutResponse(page, control, 'pemula', 'createStoryPublicationSubmission')
  await page.goBack()
  await expect(page).toHaveURL(/pre-publish$/)
  await page.goBack()
  await typeAfter(page, 'Kereta terlambat', ' Lagi.')
  await button(page, 'Halaman sebelumnya').click()
  await button(page, 'Ya').click()
  await expect(page).toHaveURL(/my-content$/)
  await expect(text(page, 'Dimoderasi 2')).toBeVisible()
  await text(page, 'Catatan dari Peron Dua').click()
  await expect(findStory(page)).toContainText('! Lagi.')
})

test('a story can be published after a login if the session ended before', async ({
  page,
  control,
}) => {
  await openAs(page, control, 'kolumnis', '/my-content')
  await text(page, 'Catatan dari Peron Dua').click()
  await button(page, 'Selanjutnya').click()
  await fillInSettings(page)
  await expect(text(page, 'Tersimpan')).toBeVisible({ timeout: 20_000 })
  await control('forget')
  await button(page, 'Selanjutnya').click()
  await expect
    .poll(() => page.evaluate(() => localStorage.getItem('default\\access_token')))
    .toBeNull()
  await page.goBack()
  await acceptAndPublish(page)
  await expect(page).toHaveURL(/login/)
  await logInAs(page, 'kolumnis')
  await button(page, 'Kirim Tulisan').click()
  await expect(page).toHaveURL(/kolumnis\.menulis\/catatan-dari-peron-dua/)
})

test('a submission can be withdrawn after a login if the session ended before', async ({
  page,
  control,
}) => {
  await openAs(page, control, 'pemula', '/my-content/pending')
  await text(page, 'Satu Minggu Tanpa').click()
  await button(page, 'Batalkan').click()
  await control('forget')
  await button(page, 'Ya').click()
  await logInAs(page, 'pemula')
  await button(page, 'Ya').click()
  await expect(text(page, 'Draf 3')).toBeVisible()
  await expect(text(page, 'Dimoderasi 0')).toBeVisible()
})

test('a publication that ends after the writer has opened another page doesn’t navigate', async ({
  page,
  control,
}) => {
  await openAs(page, control, 'ratna', '/editor/semua-jenis-isi')
  await typeAfter(page, 'Selesai. Bila', '!')
  await button(page, 'Selanjutnya').click()
  await control('fail', { operation: 'publishDraftToStory', delay: 'heal' })
  await button(page, 'PUBLISH').click()
  await openLink(page, '/siapa-saja/ada-polling')
  await expect(text(page, 'Kapan Sebaiknya Kita')).toBeVisible()
  await control('heal')
  await expectNoSocket(control)
  await expect(page).toHaveURL(/ada-polling/)
})

test('a submission that fails after the writer has left shows an error', async ({
  page,
  control,
}) => {
  const operation = 'createStoryPublicationSubmission'
  await openAs(page, control, 'pemula', '/my-content')
  await text(page, 'Catatan dari Peron Dua').click()
  await button(page, 'Selanjutnya').click()
  await fillInSettings(page)
  await expect(text(page, 'Tersimpan')).toBeVisible({ timeout: 20_000 })
  await control('fail', { operation, delay: 'heal', with: 'error' })
  await acceptAndPublish(page)
  await expect.poll(() => control('requests', { operation })).toHaveLength(1)
  // The settings are read-only now: a change would be saved neither in the story nor in the draft.
  await page.goBack()
  await text(page, 'Summary Social (harus').click()
  await expect(page.getByRole('textbox', { name: 'Summary Social' })).not.toBeEditable()
  for (const place of [/pre-publish$/, /myContent=true$/, /my-content$/]) {
    await page.goBack()
    await expect(page).toHaveURL(place)
  }
  await control('heal')
  await expect(text(page, 'gagal atau terputus')).toBeVisible()
})

test('deleting a rejected draft updates only its list and count, also without a response, and a failed deletion changes nothing', async ({
  page,
  control,
}) => {
  await control('fail', {
    operation: 'findAllCurrentUserDraftStoriesV2',
    with: 'error',
    times: '1',
  })
  await openAs(page, control, 'pemula', '/my-content')
  await button(page, 'Coba muat ulang').click()
  await expect(text(page, 'Catatan dari Peron Dua')).toBeVisible()

  await text(page, 'Ditolak 2').click()
  await expect(text(page, 'Kenapa Kereta Pagi')).toBeVisible()
  await control('fail', {
    operation: 'deleteDraftStoryByIDMutation',
    with: 'error',
    message: 'Sedang sibuk',
    times: '1',
  })
  for (const reply of ['503', 'lost']) {
    await control('fail', { operation: 'deleteDraftStoryByIDMutation', with: reply, times: '1' })
  }
  for (const outcome of ['Sedang sibuk', 'Konten gagal dihapus', 'Konten berhasil dihapus']) {
    await expect(text(page, 'Ditolak 2')).toBeVisible()
    await text(page, /^Hapus$/).click()
    await button(page, 'Ya').click()
    await expect(text(page, outcome)).toBeVisible()
  }
  await expect(text(page, 'Kenapa Kereta Pagi')).toBeHidden()
  await expect(text(page, 'Ditolak 1')).toBeVisible()
  await expect(text(page, 'Draf 2')).toBeVisible()
})

test('a draft opens only after its moderation status is fetched, and a deleted one shows "not found"', async ({
  page,
  control,
}) => {
  const operation = 'findLatestStoryPublicationSubmissionByDraftStoryID'
  await control('fail', { operation, with: 'error' })
  await openAs(page, control, 'pemula', '/my-content/pending')
  await text(page, 'Satu Minggu Tanpa').click()
  await expect(button(page, 'Coba muat ulang')).toBeVisible()
  await control('heal')
  await button(page, 'Coba muat ulang').click()
  await expect(findStory(page)).toHaveAttribute('contenteditable', 'false')
  await expect(button(page, 'Batalkan')).toBeEnabled()
  await page.goto('/editor/sudah-dihapus-1')
  await expect(text(page, 'halaman tidak ditemukan')).toBeVisible()
})

test('the classic menu warns before the last allowed draft, and creates none beyond the limit', async ({
  page,
  control,
}) => {
  await control('limit', { drafts: '6' })
  await openAs(page, control, 'pemula', '/menu', interfaces.classic)
  await expect(text(page, 'Buat Tulisan')).toBeVisible()
  await setConnected(page, false)
  await text(page, 'Buat Tulisan').click()
  await expect(text(page, 'Failed to create draft')).toBeVisible()
  await setConnected(page, true)
  await text(page, 'Buat Tulisan').click()
  await expect(text(page, 'sudah mencapai maksimal yaitu 6')).toBeVisible()
  await button(page, 'Batal').click()
  await control('limit', { drafts: '7' })
  await text(page, 'Buat Tulisan').click()
  await expect(text(page, 'hampir mencapai maksimal yaitu 7')).toBeVisible()
  await text(page, 'Lanjutkan').click()
  await expect(findStory(page)).toBeVisible()
})

test('a writer must accept the terms before the first draft is created', async ({
  page,
  control,
}) => {
  await openAs(page, control, 'baru', '/editor')
  await button(page, 'Beri Persetujuan').click()
  await expect(text(page, 'Setujui Semua')).toBeVisible()
  expect(await control('requests', { operation: 'createDraftStoryV2' })).toEqual([])
})
