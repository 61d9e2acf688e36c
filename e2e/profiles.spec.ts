/*
 * Covers profiles of users and publishers: following, blocking, the reader's own likes and
 * comments, and the form that edits a profile. Most tests change something on one page and then
 * look at another, or at the same one after a reload, to see whether the change arrived. The
 * helpers `text` and `tagged` ignore hidden elements, because pages that were left may still be
 * rendered with the same contents. Requests are counted where the page alone can't tell whether
 * something was fetched or sent. The last group repeats the main paths in the classic interface,
 * whose texts and dialogs partly differ.
 */
import { expect, type Locator, type Page } from '@playwright/test'
import { openLink, tapTwice } from './accountSteps'
import { classic, countRequests } from './reader'
import { type Control, open, overrideField, signIn, test } from './sandbox'
import { scrollTo } from './scrollTo'

/**
 * `exact` applies only to strings. Playwright ignores it for a regular expression, which needs its
 * own `^` and `$`.
 */
const text = (page: Page, words: string | RegExp) =>
  page.getByText(words, { exact: true }).filter({ visible: true })
const tagged = (page: Page, tag: string) =>
  page.getByLabel(tag, { exact: true }).filter({ visible: true })

/** A count is "–" until it has loaded. */
async function countIn(place: Locator) {
  // Wants two digits at the start, so it waits while the dash is shown. It doesn't accept counts
  // below 10 either, so the profiles used here need more followers than that.
  await expect(place).toHaveText(/^\d\d/)
  return Number.parseInt(await place.innerText(), 10)
}

/**
 * The words at the end of a list in the default interface. The classic one uses "Sudah ditampilkan
 * semua".
 */
const END = 'Semua konten sudah ditampilkan'
const BLOCKED = 'Konten Tidak Dapat Diakses'

test('a guest’s follow is saved after the login, and the stories and followers load all their pages', async ({
  page,
}) => {
  await open(page, '/galihpranowo')
  // The number and its label share a parent element. If that reads "25 Pengikut", 25 is returned,
  // and "26 Pengikut" is expected after the follow.
  const count = await countIn(text(page, 'Pengikut').locator('..'))
  await text(page, 'Ikuti').click()
  await tagged(page, 'text-form-input-email').fill('sari@lorvanta.example')
  await tagged(page, 'text-form-input-password').fill('Rahasia123')
  await tagged(page, 'text-form-input-password').press('Enter')
  // The button isn't tapped again after the login, so the app must have remembered the follow and
  // sent it by itself.
  await expect(text(page, 'Diikuti')).toBeVisible()
  await expect(text(page, 'Pengikut').locator('..')).toHaveText(`${count + 1} Pengikut`)

  await text(page, 'Pengikut').click()
  await expect(text(page, 'Sari Melati')).toBeVisible()
  await scrollTo(page, text(page, END))
  await page.goBack()
  await expect(page).toHaveURL(/galihpranowo$/)
  await scrollTo(page, text(page, END), 900)
})

test('the menu of a publisher opens its information, and the link to its web site keeps the query', async ({
  page,
}) => {
  await open(page, '/kabarpesisir')
  await tagged(page, 'btn-more').click()
  await text(page, 'Informasi Redaksi').click()
  await expect(text(page, 'PT Kabar Pesisir Media Warga').last()).toBeVisible()
  await page.goBack()
  await tagged(page, 'website-colorful').click()
  // The page in the frame prints the query it was called with, so the parameter `urut` must have
  // survived on the way there.
  await expect(page.frameLocator('iframe').getByText('"urut":"baru"')).toBeVisible()
})

test('a profile or list that fails to load shows an error, not that the profile is missing or the list empty', async ({
  page,
  control,
}) => {
  await control('fail', { operation: 'findProfileBySlug', with: 'error' })
  await open(page, '/galihpranowo')
  await expect(text(page, 'Ooops...')).toBeVisible()
  // The order matters: `heal` ends the failure of the profile, and only then is the one for the
  // stories set. The same retry now loads the profile, while the error remains in the place of the
  // stories.
  await control('heal')
  await control('fail', { operation: 'findStoryFeedByAuthorID', with: 'error' })
  await text(page, 'Coba muat ulang').click()
  await expect(text(page, 'Ikuti')).toBeVisible()
  await expect(tagged(page, 'btn-more')).toBeVisible()
  await expect(text(page, 'Ooops...')).toBeVisible()
  await control('heal')
  await text(page, 'Coba muat ulang').click()
  await scrollTo(page, text(page, END), 900)

  await page.goto('/tidakada')
  await expect(text(page, 'Profile tidak ditemukan')).toBeVisible()
  // Counted after the message has appeared, so that only a request caused by the tap can raise the
  // number. The page looks the same before and after.
  const before = await countRequests(control, 'findProfileBySlug')
  await text(page, 'Muat ulang').click()
  await expect.poll(() => countRequests(control, 'findProfileBySlug')).toBeGreaterThan(before)
})

test('blocking a user hides their stories, which aren’t fetched until they are unblocked', async ({
  page,
  control,
}) => {
  await open(page, '/galihpranowo', await signIn(control))
  await tagged(page, 'btn-more').click()
  await text(page, 'Blokir Pengguna').click()
  await text(page, 'Ya').click()
  await expect(text(page, 'Berhasil memblokir pengguna')).toBeVisible()
  await expect(text(page, BLOCKED)).toBeVisible()

  const before = await countRequests(control, 'findStoryFeedByAuthorID')
  // Slows down the query for the current user after the reload. Stories fetched without waiting
  // for it would be counted before the check below.
  await control('fail', { operation: 'findCurrentUser', delay: '500' })
  await page.reload()
  await expect(text(page, BLOCKED)).toBeVisible()
  expect(await countRequests(control, 'findStoryFeedByAuthorID')).toBe(before)

  // Fails just once, so the same two taps succeed the second time.
  await control('fail', { operation: 'unblockUser', with: 'error', times: '1' })
  await text(page, 'Unblock').click()
  await text(page, 'Ya').click()
  await expect(text(page, /^Maaf, sedang terjadi kesalahan/)).toBeVisible()
  // The confirmation closes after the error in this interface, and the reader has to start again
  // with "Unblock".
  await expect(text(page, 'Konfirmasi')).toBeHidden()
  await text(page, 'Unblock').click()
  await text(page, 'Ya').click()
  await expect(text(page, BLOCKED)).toBeHidden()
  await scrollTo(page, text(page, END), 900)
})

test('a block beyond the limit shows an error without a request', async ({ page, control }) => {
  await open(page, '/galihpranowo', await signIn(control, 'pemblokir@lorvanta.example'))
  // The app can refuse the block by itself only with data it has already loaded. The request for
  // the stories shows that the page has got far enough for that.
  await expect.poll(() => countRequests(control, 'findStoryFeedByAuthorID')).toBeGreaterThan(0)
  await tagged(page, 'btn-more').click()
  await text(page, 'Blokir Pengguna').click()
  await text(page, 'Ya').click()
  await expect(text(page, 'Gagal, kamu melebihi batas blokir pengguna')).toBeVisible()
  // The message alone would also appear after a refusal by the server, as the next tests show. The
  // count proves that nothing was sent.
  expect(await countRequests(control, 'blockUser')).toBe(0)
})

// The operation fails in both cases, and the server's message decides which error is shown. Only
// the known limit has its own text; the other gets the general apology, of which just the
// beginning is compared.
for (const [message, banner] of [
  ['internal error', /^Maaf, sedang terjadi kesalahan/],
  ['reached maximum block count', 'Gagal, kamu melebihi batas blokir pengguna'],
] as const) {
  test(`a block that fails with "${message}" shows its error`, async ({ page, control }) => {
    await control('fail', { operation: 'blockUser', with: 'error', message })
    await open(page, '/galihpranowo', await signIn(control))
    await tagged(page, 'btn-more').click()
    await text(page, 'Blokir Pengguna').click()
    await text(page, 'Ya').click()
    await expect(text(page, banner)).toBeVisible()
    // A failed block must not leave the profile looking blocked.
    await expect(text(page, BLOCKED)).toBeHidden()
  })
}

for (const [name, stored] of [
  ['default', {}],
  ['classic', classic],
] as const) {
  test(`${name}: the reader’s own likes include a story that was liked on another page`, async ({
    page,
    control,
  }) => {
    await open(page, '/sari.baca/menyukai', { ...stored, ...(await signIn(control)) })
    await expect(text(page, 'Belum ada yang disukai')).toBeVisible()
    // The likes were already loaded as an empty list and stay below this page. Going back to them
    // must show the new story without a reload.
    await openLink(page, '/siapa-saja/galeri-tiga')
    if (name === 'classic') await tagged(page, 'btn-like').click()
    else {
      await tagged(page, 'Beri reaksi').click()
      await page.getByRole('button', { name: '👍' }).click()
    }
    // The first request has only the mutation's digest, which a new sandbox doesn't know.
    await expect
      .poll(() => countRequests(control, name === 'classic' ? 'createLike' : 'createReaction'))
      .toBe(2)
    // Leaves only after the second request, the one the server can carry out, has been recorded.
    await page.goBack()
    await expect(text(page, 'Belum ada yang disukai')).toBeHidden()
    await expect(text(page, 'Tiga Foto dari Dermaga')).toBeVisible()
  })
}

test('switching the tabs of the reader’s own profile opens no new page, also with the floating selector', async ({
  page,
  control,
}) => {
  await open(page, '/menu', await signIn(control, 'rajin@lorvanta.example'))
  await text(page, 'Halaman Profil').click()
  const tab = (name: string) => page.getByRole('tab', { name })
  await tab('Reaksi').click()
  await expect(page).toHaveURL(/dewianindita\/menyukai$/)
  await scrollTo(page, text(page, END), 900)
  // After the long scroll there may be two selectors with this tab. The last one is taken here, to
  // test the floating selector.
  await tab('Komentar').last().click()
  const onAudio = page.getByText('Mengomentari').first()
  // The tab before was scrolled to its end. The new one must still begin with its first comment
  // entirely in view, and not somewhere further down.
  await expect(onAudio).toBeInViewport({ ratio: 1 })
  await onAudio.click()
  await expect(page).toHaveURL(/audio-story\/\w+/)
  await page.goBack()
  await expect(page).toHaveURL(/komentar$/)
  // One step back from the comments reaches the menu, although two tabs were selected on the way.
  // Switching a tab must therefore replace the URL and not add an entry to the history.
  await page.goBack()
  await expect(page).toHaveURL(/menu$/)
})

for (const [name, stored] of [
  ['default', {}],
  ['classic', classic],
] as const) {
  test(`${name}: the reader’s own comments are updated after one is sent or deleted on another page`, async ({
    page,
    control,
  }) => {
    // Goes through `openLink` because `page.goto` would start the app anew and fetch the comments
    // in any case. Here the running app has to notice by itself that its list is out of date.
    const openOwnComments = async () => {
      await openLink(page, '/sari.baca')
      // The two interfaces mark this tab differently, one by its role and the other by a test ID.
      // `or` accepts either.
      const tab = page.getByRole('tab', { name: 'Komentar' }).or(page.getByTestId('Komentar'))
      await tab.filter({ visible: true }).first().click({ timeout: 60_000 })
    }
    await open(page, '/', { ...stored, ...(await signIn(control)) })
    await openOwnComments()
    await expect(text(page, 'Belum ada komentar')).toBeVisible()
    const discussion = '/siapa-saja/response/polling-belum-mulai'
    await openLink(page, discussion)
    await page.getByTestId('input-comment').click()
    await page.keyboard.type('Salam dari Ende')
    await page.getByTestId('btn-send-comment').click()
    const written = page.getByTestId('comment-parent-0').filter({ hasText: 'Salam dari Ende' })
    await expect(written).toBeVisible()

    await openOwnComments()
    await expect(text(page, 'Salam dari Ende')).toBeVisible()

    await openLink(page, discussion)
    // The discussion has been opened twice by now, and the earlier page may still be rendered.
    // Only the visible comment can be deleted.
    await page.getByTestId('comment-parent-0').locator('visible=true').getByText('Hapus').click()
    await page.getByLabel('btn-ok').click()
    await expect(text(page, 'Komentar berhasil dihapus')).toBeVisible()
    await openOwnComments()
    await expect(text(page, 'Belum ada komentar')).toBeVisible()
  })
}

test('a saved profile is shown at once, and the form keeps its values after an error', async ({
  page,
  control,
}) => {
  await open(page, '/sari.baca', await signIn(control))
  await text(page, 'Ubah Profil').click()
  const name = tagged(page, 'text-input-name')
  const save = tagged(page, 'btn-save')
  await name.fill('Sa')
  await name.blur()
  await expect(text(page, 'Minimal 3 karakter')).toBeVisible()
  await expect(save).toBeDisabled()
  // Types after the existing "Sa", whereas `fill` would replace it. "Sari" has four characters,
  // and the error must go away while typing, without another blur.
  await name.pressSequentially('ri')
  await expect(text(page, 'Minimal 3 karakter')).toBeHidden()
  await expect(save).toBeEnabled()

  const choosePicture = async () => {
    await text(page, 'Unggah Foto Profil').click()
    // The wait starts before the tap that opens the chooser, or the event could be missed.
    const chooser = page.waitForEvent('filechooser')
    await text(page, 'Choose from Library...').click()
    // A small screenshot serves as the picture. It is a real PNG, so the test needs no image file
    // of its own.
    const buffer = await page.screenshot({ clip: { x: 0, y: 0, width: 40, height: 40 } })
    await (await chooser).setFiles({ name: 'aku.png', mimeType: 'image/png', buffer })
  }
  await control('fail', { path: '/upload/image', with: '500', times: '1' })
  await choosePicture()
  await expect(text(page, 'Gagal mengupload gambar, silakan coba lagi')).toBeVisible()
  // The upload is slowed down so that the text about its progress stays long enough to be seen.
  await control('fail', { path: '/upload/image', delay: '3000', times: '1' })
  await choosePicture()
  await expect(text(page, 'Mengunggah gambar…')).toBeVisible()
  await expect(page.locator('img[src*="unggahan-"]').first()).toBeAttached()

  // This name is refused when saving. The form must keep what was typed, so that the reader only
  // has to correct the name.
  await name.fill('Raja Judi')
  await text(page, 'Perempuan').click()
  await save.click()
  await expect(text(page, /mengandung spam/)).toBeVisible()
  await expect(name).toHaveValue('Raja Judi')
  await name.fill('Sari Mawar')
  await save.click()
  await expect(text(page, 'Perubahan berhasil di simpan')).toBeVisible()
  await page.goBack()
  await expect(tagged(page, 'profile-name')).toHaveText('Sari Mawar')
  await expect(tagged(page, 'profile-picture').locator('img[src*="unggahan-"]')).toBeAttached()
})

test('a save keeps the changes that were saved on another phone in the meantime', async ({
  page,
  control,
}) => {
  const session = await signIn(control)
  // A page of the same context with the same session plays the other phone, so all three pages
  // change one account.
  const other = await page.context().newPage()
  const change = async (phone: Page, field: string, value: string) => {
    await tagged(phone, field).fill(value)
    await tagged(phone, field).blur()
    await tagged(phone, 'btn-save').click()
    await expect(text(phone, 'Perubahan berhasil di simpan')).toBeVisible()
  }
  // All three pages are opened before any of them saves. Each therefore holds values that the
  // others are about to change.
  await open(page, '/profile/edit', session)
  await open(other, '/profile/edit', session)
  const settings = await page.context().newPage()
  await open(settings, '/profile/settings/phone-number', session)
  await expect(tagged(settings, 'text-input-phone-number')).toHaveValue('81200000001')
  await expect(tagged(page, 'text-input-name')).toBeVisible()
  await change(other, 'text-input-biography', 'Ditulis di ponsel lain')
  // This form still has the old biography. The save must send or merge the fields so that the
  // biography from the other phone isn't overwritten.
  await change(page, 'text-input-name', 'Sari Mawar')
  await tagged(settings, 'text-input-phone-number').fill('081277776666')
  await text(settings, 'Simpan').click()
  await tagged(settings, 'btn-ok').click()
  await expect(tagged(settings, 'text-input-OTP')).toBeVisible()
  // The page with the phone number saved last, with an old name and biography in memory. After the
  // reload, both changes must still be there.
  await page.reload()
  await expect(tagged(page, 'text-input-name')).toHaveValue('Sari Mawar')
  await expect(tagged(page, 'text-input-biography')).toHaveValue('Ditulis di ponsel lain')
})

test('two quick taps save the profile once', async ({ page, control }) => {
  await open(page, '/profile/edit', await signIn(control))
  await tagged(page, 'text-input-name').fill('Sari Mawar')
  // A tap on a disabled button would do nothing, and the count would then say nothing about double
  // saves.
  await expect(tagged(page, 'btn-save')).toBeEnabled()
  // Each save begins with this query.
  const before = await countRequests(control, 'findCurrentUser')
  await tapTwice(tagged(page, 'btn-save'))
  await expect(text(page, 'Perubahan berhasil di simpan')).toBeVisible()
  // One save adds exactly one query. A second save from the second tap would give `before + 2`.
  expect(await countRequests(control, 'findCurrentUser')).toBe(before + 1)
})

test('a name is changed back after a save whose response was lost', async ({ page, control }) => {
  await open(page, '/profile/edit', await signIn(control))
  const name = tagged(page, 'text-input-name')
  // The response is lost but the change itself was made, so the server has "Sari Mawar" while the
  // app has only seen an error.
  await control('fail', { operation: 'updateCurrentUser', with: 'lost', times: '1' })
  await name.fill('Sari Mawar')
  await tagged(page, 'btn-save').click()
  await expect(text(page, /^Maaf, sedang terjadi kesalahan/)).toBeVisible()
  // This is the name that the form was loaded with. An app that compares it with the loaded value
  // would find no change and send nothing, and the reload would show "Sari Mawar".
  await name.fill('Sari Melati')
  await tagged(page, 'btn-save').click()
  await expect(text(page, 'Perubahan berhasil di simpan')).toBeVisible()
  await page.reload()
  await expect(name).toHaveValue('Sari Melati')
})

test.describe('east of Jakarta', () => {
  // Jayapura is nine hours ahead of UTC. Midnight on 1 March there is 15:00 on 28 February in UTC,
  // so a date taken from the UTC time would be a day early.
  test.use({ timezoneId: 'Asia/Jayapura' })

  test('the picked birth date isn’t saved as the day before, and the profile picture stays', async ({
    page,
    control,
  }) => {
    await open(page, '/profile/edit', await signIn(control, 'rajin@lorvanta.example'))
    await text(page, '19 Januari 1989').click()
    // A date input takes its value as year, month and day, whatever format the page displays.
    await page.locator('input[type=date]').fill('1990-03-01')
    await text(page, 'OK').click()
    await tagged(page, 'btn-save').click()
    await expect(text(page, 'Perubahan berhasil di simpan')).toBeVisible()
    await page.reload()
    await expect(text(page, '1 Maret 1990')).toBeVisible()
    // The picture wasn't touched in the form. Saving the date must not remove it.
    await expect(page.locator('img[src*="potret-dewianindita"]').first()).toBeAttached()
  })
})

test.describe('in the classic interface', () => {
  // Waits for one of two texts, depending on the path: "Halaman Profil" is in the menu, and
  // "Laporkan Pengguna" on the profile of another user. A test that opens any other kind of page
  // needs its text added here.
  const openClassic = async (page: Page, control: Control, path: string, email?: string) => {
    await open(page, path, {
      'ff-override': '[["reimagine",false]]',
      ...(await signIn(control, email)),
    })
    // The classic home renders below the linked page, which takes long on a busy machine.
    await expect(text(page, /^(Halaman Profil|Laporkan Pengguna)$/)).toBeVisible({
      timeout: 40_000,
    })
  }

  test('a reader scrolls to the end of the tabs of their own profile, and logs out', async ({
    page,
    control,
  }) => {
    await openClassic(page, control, '/menu', 'rajin@lorvanta.example')
    await text(page, 'Halaman Profil').click()
    await scrollTo(page, tagged(page, 'news-card-20'), 600)
    // The tabs are at the top of the profile, so the test scrolls back up before it can switch.
    await scrollTo(page, tagged(page, 'Komentar'), -900)
    await tagged(page, 'Komentar').click()
    await scrollTo(page, tagged(page, 'comment-news-item-card').nth(12), 600)
    await scrollTo(page, tagged(page, 'Suka'), -900)
    await tagged(page, 'Suka').click()
    // `tagged` leaves out the cards of hidden tabs. At least 13 were there among the comments, and
    // the single one left belongs to the likes.
    await expect(tagged(page, 'comment-news-item-card')).toHaveCount(1)

    await page.goBack()
    await scrollTo(page, text(page, 'Keluar'))
    await text(page, 'Keluar').click()
    await expect(tagged(page, 'Masuk')).toBeInViewport()
  })

  test('a new follower is counted at the next visit', async ({ page, control }) => {
    await openClassic(page, control, '/menu')
    await openLink(page, '/galihpranowo')
    const count = await countIn(tagged(page, 'btn-follower'))
    // Set only after the first count has been read. With 25 followers at first, the second visit
    // must show 26, which it can't do with the number kept from the first.
    await overrideField(page, 'FindCountFollowerByObjectIDAndObjectType', count + 1)
    await page.goBack()
    await openLink(page, '/galihpranowo')
    await expect(tagged(page, 'btn-follower')).toContainText(String(count + 1))
  })

  test('a reader unblocks and follows a user, and scrolls to the end of the followers', async ({
    page,
    control,
  }) => {
    // The stories of a blocked user aren't fetched, so this failure waits for the successful
    // unblocking and hits the first request after it. That is why a retry is needed then.
    await control('fail', { operation: 'findStoryFeedByAuthorID', with: 'error', times: '1' })
    await control('fail', { operation: 'unblockUser', with: 'error', times: '1' })
    await openClassic(page, control, '/nadiafitri', 'pengikut@lorvanta.example')
    await expect(text(page, BLOCKED)).toBeVisible()
    await text(page, 'Buka Blokir').click()
    await text(page, 'Ya').click()
    await expect(text(page, /^Maaf, sedang terjadi kesalahan/)).toBeVisible()
    // Unlike in the default interface, the confirmation stays open after the error, so "Ya" can be
    // tapped again at once.
    await text(page, 'Ya').click()
    await text(page, 'Coba muat ulang').click()
    await expect(tagged(page, 'news-card-0')).toBeVisible()

    await text(page, 'Ikuti').click()
    await expect(text(page, 'Diikuti')).toBeVisible()
    // Read after the follow, so it includes the reader. The list of followers must show the same
    // number in its heading, and the reader among its rows.
    const count = await countIn(tagged(page, 'btn-follower'))
    await tagged(page, 'btn-follower').click()
    await expect(text(page, `${count} Pengikut`).first()).toBeVisible()
    await expect(text(page, 'Putra Pengikut')).toBeVisible()
    await scrollTo(page, text(page, 'Lihat lainnya'))
    await text(page, 'Lihat lainnya').click()
    await scrollTo(page, text(page, 'Sudah ditampilkan semua'))

    await page.goto('/tidakada')
    await expect(text(page, 'Maaf, halaman tidak ditemukan')).toBeVisible({ timeout: 40_000 })
  })
})
