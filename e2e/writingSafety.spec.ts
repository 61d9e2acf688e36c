import { type Browser, expect, type Page } from '@playwright/test'
import { openLink } from './accountSteps'
import { countRequests } from './reader'
import { type Control, delayUntilReleased, selectSandboxState, setConnected, test } from './sandbox'
import {
  button,
  expectLastSave,
  expectNoSocket,
  findStory,
  getSaves,
  interfaces,
  leaveAppWith,
  logInAs,
  openAndEdit,
  openAs,
  openNewerOfTwo,
  setAppState,
  text,
  typeAfter,
} from './writing'

// The app's own pauses before it saves, retries and reconnects add up to a quarter of a minute in a test.
test.describe.configure({ timeout: 150_000 })

const leaveQuestion = 'Anda akan keluar dari text editor'

for (const [name, stored] of Object.entries(interfaces)) {
  test(`${name}: every way back asks for confirmation, and a writer can leave although the save fails`, async ({
    page,
    control,
  }) => {
    await control('fail', { operation: 'updateDraftStory', with: 'error' })
    await openAndEdit(page, control, stored)
    const waysBack = [
      () => page.evaluate('history.back()'),
      () => page.evaluate('lorvantaTest.backButton.press()'),
      () => button(page, 'Halaman sebelumnya').click(),
      async () => {
        await openLink(page, '/siapa-saja/ada-polling')
        await page.getByLabel('btn-home').filter({ visible: true }).last().click()
      },
    ]
    for (const goBack of waysBack) {
      await goBack()
      await expect(text(page, leaveQuestion)).toBeVisible()
      await expect(page).toHaveURL(/\/editor\//)
      await button(page, 'Batal').click()
      await expect(text(page, leaveQuestion)).toBeHidden()
    }
    await waysBack[2]()
    await button(page, 'Ya').click()
    await expect(text(page, 'masih ada di ponsel ini')).toBeVisible()
    await button(page, 'Keluar').click()
    await expect(page).toHaveURL(/my-content$/)
    await expectNoSocket(control)
    await control('heal')
    await text(page, 'Catatan dari Peron Dua').click()
    await expect(findStory(page)).toContainText('menulis ini. Baru saja.')
  })
}

/** Ends the session and types `words`. Saving them opens the login, where the writer logs in again. */
async function logInAgain(page: Page, control: Control, writer: string, words: string) {
  await control('forget')
  await typeAfter(page, 'Kereta terlambat', words)
  await expect(page).toHaveURL(/login/, { timeout: 30_000 })
  await logInAs(page, writer)
}

test('the text is saved after the server has recovered, and after a login if the session ended', async ({
  page,
  control,
}) => {
  await control('fail', { operation: 'updateDraftStory', with: '500' })
  await openAndEdit(page, control)
  await expect(text(page, 'Gagal menyimpan')).toBeVisible()
  await control('heal')
  await expectLastSave(control).toContain('Baru saja.')

  await logInAgain(page, control, 'kolumnis', ' Lalu hujan.')
  await expect(text(page, 'Tersimpan')).toBeVisible({ timeout: 20_000 })
  await expect(findStory(page)).toContainText('Baru saja. Lalu hujan.')
  await expectLastSave(control).toContain('Baru saja. Lalu hujan.')
})

test('a draft that is opened after the session has ended loads after a login', async ({
  page,
  control,
}) => {
  await openAs(page, control, 'kolumnis', '/my-content')
  // The last request of the list. If the session ended before it, it would be rejected too, and the login form would
  // replace the list.
  const lastQuery = 'findLatestStoryPublicationSubmissionByDraftStoryID'
  await expect.poll(() => countRequests(control, lastQuery)).toBe(1)
  await control('forget')
  await text(page, 'Catatan dari Peron Dua').click()
  await logInAs(page, 'kolumnis')
  await expect(findStory(page)).toContainText('Kereta terlambat')
})

test('another account that logs in doesn’t get the unsaved text, and its writer gets it back', async ({
  page,
  control,
}) => {
  await openAndEdit(page, control)
  await logInAgain(page, control, 'sari', ' Rahasia.')
  await expect(page).toHaveURL(/editor/)
  await expect(findStory(page)).toHaveCount(0)
  expect(await control('requests', { operation: 'createDraftStoryV2' })).toEqual([])
  const token = await page.evaluate(() => localStorage.getItem('default\\access_token'))
  type Sent = { headers: { authorization: string } }[]
  const checks = await control<Sent>('requests', { operation: 'findDraftByID' })
  expect(checks.map(({ headers }) => headers.authorization)).not.toContain(`Bearer ${token}`)

  await openAs(page, control, 'kolumnis', '/my-content')
  await text(page, 'Catatan dari Peron Dua').click()
  await expect(findStory(page)).toContainText('Baru saja. Rahasia.')
})

test('a draft that is open in the newsroom is read-only, isn’t saved, and becomes editable afterwards', async ({
  page,
  control,
}) => {
  await openAs(page, control, 'kolumnis', '/my-content')
  await text(page, 'Catatan dari Peron Dua').click()
  await expect(findStory(page)).toBeVisible()
  const slug = /editor\/([^?]+)/.exec(page.url())?.[1] ?? ''
  await page.goBack()
  await expectNoSocket(control)

  await control('presence', { event: 'hold', slug })
  await text(page, 'Catatan dari Peron Dua').click()
  await expect(text(page, 'sedang dibuka oleh editor lorvanta')).toBeVisible()
  await setAppState(page, 'background')
  await setAppState(page, 'active')
  await control('presence', { event: 'release', slug })
  await expect(findStory(page)).toHaveAttribute('contenteditable', 'true')
  expect(await getSaves(control)).toEqual([])
  await setAppState(page, 'background')
  await expectLastSave(control).toContain('Kereta terlambat')
})

test('giving the newsroom access saves the draft first, and can be retried', async ({
  page,
  control,
}) => {
  await control('fail', { operation: 'updateDraftStory', with: 'error' })
  await openAndEdit(page, control)
  await control('presence', { event: 'ask' })
  await button(page, 'Beri Akses').click()
  await expect(text(page, 'Gagal menyimpan')).toBeVisible()
  await expect(text(page, 'redaktur.pagi telah meminta akses')).toBeVisible()
  await control('heal')
  await button(page, 'Beri Akses').click()
  await expect(page).toHaveURL(/my-content$/)
  await expect.poll(() => control('rooms')).toMatchObject([{ userName: 'redaktur.pagi' }])
  await expectLastSave(control).toContain('Baru saja.')
})

test('the draft is saved before the editor closes because another device has opened it', async ({
  page,
  control,
}) => {
  await openAndEdit(page, control)
  await expect(findStory(page)).toContainText('Baru saja.')
  await control('presence', { event: 'device' })
  await expect(text(page, 'melalui perangkat yang berbeda')).toBeVisible()
  await expect(page).toHaveURL(/my-content$/)
  await expectLastSave(control).toContain('Baru saja.')
  await expectNoSocket(control)
})

test('an editor that closes in the background leaves the page above it open', async ({
  page,
  control,
}) => {
  await openAndEdit(page, control)
  await openLink(page, '/siapa-saja/ada-polling')
  await expect(text(page, 'Kapan Sebaiknya Kita')).toBeVisible()
  await control('presence', { event: 'device' })
  await expect(text(page, 'melalui perangkat yang berbeda')).toBeVisible()
  await expectNoSocket(control)
  await expect(page).toHaveURL(/ada-polling/)
  await page.evaluate('lorvantaTest.backButton.press()')
  await expect(page).toHaveURL(/my-content$/)
})

for (const canSave of [true, false]) {
  test(`an editor keeps its own draft while another editor is open above it${canSave ? '' : ', also if the draft can’t be saved'}`, async ({
    page,
    control,
  }) => {
    await control('limit', { submissions: '0' })
    if (!canSave) await control('fail', { operation: 'updateDraftStory', with: 'error' })
    await openAndEdit(page, control)
    await button(page, 'Selanjutnya').click()
    await button(page, 'Konten Saya').click()
    await expect(page).toHaveURL(/my-content/)
    await text(page, 'Sambal yang Tidak').click()
    await expect(findStory(page)).toContainText('pemilik warung')
    await control('heal')
    await page.goBack()
    await expect(page).toHaveURL(/my-content/)
    await page.goBack()
    await typeAfter(page, 'Baru saja.', ' Lagi.')
    await expectLastSave(control).toContain('Baru saja. Lagi.')
  })
}

test('a draft is read-only without a socket, and closes when the newsroom schedules it', async ({
  page,
  control,
}) => {
  await control('presence', { event: 'down' })
  await openAs(page, control, 'pemula', '/my-content')
  await text(page, 'Catatan dari Peron Dua').click()
  await expect(findStory(page)).toHaveAttribute('contenteditable', 'false')
  await control('presence', { event: 'up' })
  await expect(button(page, 'Selanjutnya')).toBeEnabled({ timeout: 20_000 })
  await control('presence', { event: 'schedule' })
  await button(page, 'Continue').click()
  await expect(text(page, 'Dijadwalkan 2')).toBeVisible()
  await expect(text(page, 'sudah dijadwalkan tayang oleh')).toBeInViewport()
  await expectNoSocket(control)
})

test('words that were unsaved when the newsroom published the draft are restored in the story’s revision', async ({
  page,
  control,
}) => {
  await openAndEdit(page, control)
  await control('presence', { event: 'publish' })
  await expect(text(page, 'masih ada di ponsel ini')).toBeVisible()
  await button(page, 'Continue').click()
  await expect(text(page, 'Belajar Menawar')).toBeInViewport()
  await page.getByText('Ubah', { exact: true }).nth(1).click()
  await expect(findStory(page)).toContainText('menulis ini. Baru saja.')
  await expectLastSave(control).toContain('Baru saja.')
})

test('unsaved words of a draft that the newsroom has scheduled are restored in a new draft', async ({
  page,
  control,
}) => {
  await control('fail', { operation: 'updateDraftStory', with: 'error' })
  await openAndEdit(page, control)
  await control('presence', { event: 'schedule' })
  await expect(text(page, 'masih ada di ponsel ini')).toBeVisible()
  await control('heal')
  await button(page, 'Continue').click()
  await expect(text(page, 'sudah dijadwalkan tayang oleh')).toBeInViewport()
  await text(page, 'Catatan dari Peron Dua').click()
  await expect(text(page, 'ada di draf baru')).toBeVisible()
  await expect(findStory(page)).toHaveAttribute('contenteditable', 'false')
})

test('a late response to an older save doesn’t delete newer unsaved words from the phone', async ({
  page,
  control,
}) => {
  const releaseResponses = await delayUntilReleased(page, 'responses', 'mutation updateDraftStory')
  await openAndEdit(page, control)
  await expectLastSave(control).toContain('Baru saja.')
  await typeAfter(page, 'Kereta terlambat', ' Lalu hujan.')
  await control('presence', { event: 'publish' })
  await expect(text(page, 'masih ada di ponsel ini')).toBeVisible()
  await button(page, 'Continue').click()
  await expect(text(page, 'Belajar Menawar')).toBeInViewport()
  await releaseResponses()
  await text(page, /^Draf/).click()
  await expect(text(page, 'Sambal yang Tidak')).toBeInViewport()
  // The newsroom has published this draft, so it is in the next tab, "Tayang".
  await expect(page.getByText('Catatan dari Peron Dua').first()).not.toBeInViewport()
  await text(page, /^Tayang/).click()
  await page.getByText('Ubah', { exact: true }).nth(1).click()
  await expect(findStory(page)).toContainText('menulis ini. Baru saja. Lalu hujan.')
})

test('editing a story keeps all its blocks, of every type', async ({ page, control }) => {
  await openAs(page, control, 'ratna', '/editor/semua-jenis-isi')
  await expect(findStory(page)).toHaveAttribute('contenteditable', 'true')
  await setAppState(page, 'background')
  await expectLastSave(control).not.toBe('')
  await setAppState(page, 'active')
  await findStory(page).getByText('Semua yang Bisa Dimuat').first().click()
  await expect(button(page, 'Miring')).toBeEnabled()
  await page.keyboard.type('#@#')
  await expectLastSave(control).toContain('#@#')

  type Block = { type: string; data: object }
  const [before, after] = [0, -1].map(async position => {
    const content = (await getSaves(control)).at(position) ?? ''
    return JSON.parse(content).document.nodes.map(({ type, data }: Block) => ({ type, data }))
  })
  expect(await after).toEqual(expect.arrayContaining(await before))
})

test('words typed offline are saved later, but not while the newsroom is editing the draft', async ({
  page,
  control,
}) => {
  await openAndEdit(page, control)
  await expect(text(page, 'Tersimpan')).toBeVisible({ timeout: 20_000 })
  const slug = /editor\/([^?]+)/.exec(page.url())?.[1] ?? ''
  const goOffline = async (words: string) => {
    await setConnected(page, false)
    await page.keyboard.type(words)
    await expect(text(page, 'Gagal menyimpan')).toBeVisible()
    await control('presence', { event: 'down' })
    await expect(findStory(page)).toHaveAttribute('contenteditable', 'false')
    await expectNoSocket(control)
  }
  const goOnline = async () => {
    await setConnected(page, true)
    await control('presence', { event: 'up' })
  }

  await goOffline(' Tanpa sinyal.')
  await goOnline()
  await expectLastSave(control).toContain('Baru saja. Tanpa sinyal.')

  await typeAfter(page, 'Kereta terlambat', '')
  await goOffline(' Terlambat.')
  await control('presence', { event: 'hold', slug })
  await goOnline()
  await expect(text(page, 'sedang dibuka oleh editor lorvanta')).toBeVisible({ timeout: 20_000 })
  await expectLastSave(control).not.toContain('Terlambat.')

  await button(page, 'Kembali').click()
  await control('presence', { event: 'release', slug })
  await text(page, 'Catatan dari Peron Dua').click()
  await expect(findStory(page)).toContainText('Tanpa sinyal. Terlambat.')
  await expectLastSave(control).toContain('Tanpa sinyal. Terlambat.')
})

test('words typed offline are restored after the app was closed', async ({ page, control }) => {
  await openAndEdit(page, control)
  await setConnected(page, false)
  await page.keyboard.type(' Tanpa sinyal.')
  await leaveAppWith(page, 'Tanpa sinyal.')
  await setConnected(page, true)
  expect(await getSaves(control)).toEqual([])
  // A link to a setting must load the draft too.
  await page.goto(`${new URL(page.url()).pathname}/pre-publish/summary-social`)
  await expect(findStory(page)).toContainText('Baru saja. Tanpa sinyal.')
  await expectLastSave(control).toContain('Baru saja. Tanpa sinyal.')
})

test('a writer can leave a draft that was deleted, and the words are saved in a new draft', async ({
  page,
  control,
}) => {
  await control('fail', { operation: 'updateDraftStory', with: 'error', code: 'NotFound' })
  await openAndEdit(page, control)
  await button(page, 'Halaman sebelumnya').click()
  await button(page, 'Ya').click()
  await expect(page).toHaveURL(/my-content$/)
  await openNewerOfTwo(page)
  await expect(findStory(page)).toContainText('Baru saja.')
})

async function deleteOnLaptop(browser: Browser, control: Control, stateName: string) {
  const laptop = await browser.newPage()
  await selectSandboxState(laptop.context(), stateName)
  await openAs(laptop, control, 'kolumnis', '/my-content')
  await laptop.getByText('Hapus', { exact: true }).first().click()
  await button(laptop, 'Ya').click()
  await expect(text(laptop, 'Konten berhasil dihapus')).toBeVisible()
  await laptop.close()
}

test('a writer can leave before the words of a deleted draft are in a new one, which the list then shows by itself', async ({
  page,
  browser,
  control,
}, { testId }) => {
  const releaseCreation = await delayUntilReleased(page, 'requests', 'mutation createDraftStoryV2')
  await openAndEdit(page, control)
  await deleteOnLaptop(browser, control, testId)
  await typeAfter(page, 'Kereta terlambat', ' Lalu hujan.')
  await button(page, 'Halaman sebelumnya').click()
  await button(page, 'Ya').click()
  await button(page, 'Keluar').click()
  const draft = page.getByText('Catatan dari Peron Dua').filter({ visible: true })
  await expect(draft).toHaveCount(0)
  await releaseCreation()
  await expect(draft).toHaveCount(1)
  await draft.click()
  await expect(findStory(page)).toContainText('Baru saja. Lalu hujan.')
})

test('unsaved words of a draft that was deleted on another device are restored in a new draft', async ({
  page,
  browser,
  control,
}, { testId }) => {
  await openAndEdit(page, control)
  await button(page, 'Selanjutnya').click()
  await text(page, 'Channel (harus').click()
  await page.getByRole('radio').first().click()
  await page.goBack()
  await page.goBack()
  await expect(text(page, 'Tersimpan')).toBeVisible({ timeout: 20_000 })
  await setConnected(page, false)
  await typeAfter(page, 'Kereta terlambat', ' Tanpa sinyal.')
  await leaveAppWith(page, 'Tanpa sinyal.')
  await page.goto('about:blank')
  await page.context().setOffline(false)
  await deleteOnLaptop(browser, control, testId)

  await page.goto('/my-content')
  await expect(text(page, 'ada di draf baru')).toBeVisible()
  await text(page, 'Catatan dari Peron Dua').click()
  await expect(findStory(page)).toContainText('Baru saja. Tanpa sinyal.')
  await button(page, 'Selanjutnya').click()
  await expect(text(page, 'Channel (harus').locator('..')).toHaveText(/diisi\)\w/)
})

test('a failed save isn’t retried after the newsroom has taken over the draft', async ({
  page,
  control,
}) => {
  await control('fail', { operation: 'updateDraftStory', with: '500' })
  await openAndEdit(page, control)
  await expect(text(page, 'Gagal menyimpan')).toBeVisible()
  await control('presence', { event: 'take' })
  await expect(text(page, 'masih ada di ponsel ini')).toBeVisible()
  await button(page, 'Continue Writing').click()
  await expect(findStory(page)).toHaveAttribute('contenteditable', 'false')
  await control('heal')
  const before = await getSaves(control)
  await setAppState(page, 'background')
  await expect(findStory(page)).toContainText('Baru saja.')
  expect(await getSaves(control)).toEqual(before)
})
