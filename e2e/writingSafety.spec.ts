import { expect, type Page } from '@playwright/test'
import { openLink } from './accountSteps'
import { type Control, enterWorld, hold, setConnected, test } from './sandbox'
import {
  button,
  edit,
  expectNoSocket,
  interfaces,
  lastSave,
  leaveAppWith,
  logIn,
  openAs,
  openNewerOfTwo,
  saves,
  setAppState,
  story,
  text,
  typeAfter,
} from './writing'

const question = 'Anda akan keluar dari text editor'

for (const [name, stored] of Object.entries(interfaces)) {
  test(`${name}: every way back asks first, and a failed save keeps nobody from leaving`, async ({
    page,
    control,
  }) => {
    await control('fail', { operation: 'updateDraftStory', with: 'error' })
    await edit(page, control, stored)
    const ways = [
      () => page.evaluate('history.back()'),
      () => page.evaluate('lorvantaTest.backButton.press()'),
      () => button(page, 'Halaman sebelumnya').click(),
      async () => {
        await openLink(page, '/siapa-saja/ada-polling')
        await page.getByLabel('btn-home').filter({ visible: true }).last().click()
      },
    ]
    for (const goBack of ways) {
      await goBack()
      await expect(text(page, question)).toBeVisible()
      await expect(page).toHaveURL(/\/editor\//)
      await button(page, 'Batal').click()
      await expect(text(page, question)).toBeHidden()
    }
    await ways[2]()
    await button(page, 'Ya').click()
    await expect(text(page, 'masih ada di ponsel ini')).toBeVisible()
    await button(page, 'Keluar').click()
    await expect(page).toHaveURL(/my-content$/)
    await expectNoSocket(control)
    await control('heal')
    await text(page, 'Catatan dari Peron Dua').click()
    await expect(story(page)).toContainText('menulis ini. Baru saja.')
  })
}

/** The session ends while the writer types. */
async function logInAgain(page: Page, control: Control, writer: string, words: string) {
  await control('forget')
  await typeAfter(page, 'Kereta terlambat', words)
  await expect(page).toHaveURL(/login/, { timeout: 30_000 })
  await logIn(page, writer)
}

test('the text outlives a broken server and a session that has ended', async ({
  page,
  control,
}) => {
  await control('fail', { operation: 'updateDraftStory', with: '500' })
  await edit(page, control)
  await expect(text(page, 'Gagal menyimpan')).toBeVisible()
  await control('heal')
  await lastSave(control).toContain('Baru saja.')

  await logInAgain(page, control, 'kolumnis', ' Lalu hujan.')
  await expect(text(page, 'Tersimpan')).toBeVisible({ timeout: 20_000 })
  await expect(story(page)).toContainText('Baru saja. Lalu hujan.')
  await lastSave(control).toContain('Baru saja. Lalu hujan.')
})

test('a draft that is opened after the session has ended is there after a login', async ({
  page,
  control,
}) => {
  await openAs(page, control, 'kolumnis', '/my-content')
  await expect(text(page, 'Catatan dari Peron Dua')).toBeVisible()
  // A refusal of what is still being asked would put the login in the list's place.
  await page.waitForLoadState('networkidle')
  await control('forget')
  await text(page, 'Catatan dari Peron Dua').click()
  await logIn(page, 'kolumnis')
  await expect(story(page)).toContainText('Kereta terlambat')
})

test('somebody else who logs in gets none of the text, which waits for its writer', async ({
  page,
  control,
}) => {
  await edit(page, control)
  await logInAgain(page, control, 'sari', ' Rahasia.')
  await expect(page).toHaveURL(/editor/)
  await expect(story(page)).toHaveCount(0)
  expect(await control('requests', { operation: 'createDraftStoryV2' })).toEqual([])
  const token = await page.evaluate(() => localStorage.getItem('default\\access_token'))
  type Sent = { headers: { authorization: string } }[]
  const checks = await control<Sent>('requests', { operation: 'findDraftByID' })
  expect(checks.map(({ headers }) => headers.authorization)).not.toContain(`Bearer ${token}`)

  await openAs(page, control, 'kolumnis', '/my-content')
  await text(page, 'Catatan dari Peron Dua').click()
  await expect(story(page)).toContainText('Baru saja. Rahasia.')
})

test('a draft that another editor holds is never saved, and opens once it is free', async ({
  page,
  control,
}) => {
  await openAs(page, control, 'kolumnis', '/my-content')
  await text(page, 'Catatan dari Peron Dua').click()
  await expect(story(page)).toBeVisible()
  const slug = /editor\/([^?]+)/.exec(page.url())?.[1] ?? ''
  await page.goBack()
  await expectNoSocket(control)

  await control('presence', { event: 'hold', slug })
  await text(page, 'Catatan dari Peron Dua').click()
  await expect(text(page, 'sedang dibuka oleh editor lorvanta')).toBeVisible()
  await setAppState(page, 'background')
  await setAppState(page, 'active')
  await control('presence', { event: 'release', slug })
  await expect(story(page)).toHaveAttribute('contenteditable', 'true')
  expect(await saves(control)).toEqual([])
  await setAppState(page, 'background')
  await lastSave(control).toContain('Kereta terlambat')
})

test('handing the draft over saves it first, and can be tried again', async ({ page, control }) => {
  await control('fail', { operation: 'updateDraftStory', with: 'error' })
  await edit(page, control)
  await control('presence', { event: 'ask' })
  await button(page, 'Beri Akses').click()
  await expect(text(page, 'Gagal menyimpan')).toBeVisible()
  await expect(text(page, 'redaktur.pagi telah meminta akses')).toBeVisible()
  await control('heal')
  await button(page, 'Beri Akses').click()
  await expect(page).toHaveURL(/my-content$/)
  await expect.poll(() => control('rooms')).toMatchObject([{ userName: 'redaktur.pagi' }])
  await lastSave(control).toContain('Baru saja.')
})

test('a writer who is sent out has the text saved first', async ({ page, control }) => {
  await edit(page, control)
  await expect(story(page)).toContainText('Baru saja.')
  await control('presence', { event: 'device' })
  await expect(text(page, 'melalui perangkat yang berbeda')).toBeVisible()
  await expect(page).toHaveURL(/my-content$/)
  await lastSave(control).toContain('Baru saja.')
  await expectNoSocket(control)
})

test('a writer who is sent out while they read something else reads on', async ({
  page,
  control,
}) => {
  await edit(page, control)
  await openLink(page, '/siapa-saja/ada-polling')
  await expect(text(page, 'Kapan Sebaiknya Kita')).toBeVisible()
  await control('presence', { event: 'device' })
  await expect(text(page, 'melalui perangkat yang berbeda')).toBeVisible()
  await expectNoSocket(control)
  await expect(page).toHaveURL(/ada-polling/)
  await page.evaluate('lorvantaTest.backButton.press()')
  await expect(page).toHaveURL(/my-content$/)
})

test('an editor below another one gets its own draft back', async ({ page, control }) => {
  await control('limit', { submissions: '0' })
  await edit(page, control)
  await button(page, 'Selanjutnya').click()
  await button(page, 'Konten Saya').click()
  await expect(page).toHaveURL(/my-content/)
  await text(page, 'Sambal yang Tidak').click()
  await expect(story(page)).toContainText('pemilik warung')
  await page.goBack()
  await expect(page).toHaveURL(/my-content/)
  await page.goBack()
  await typeAfter(page, 'Baru saja.', ' Lagi.')
  await lastSave(control).toContain('Baru saja. Lagi.')
})

test('a socket that fails locks the draft until it is back, and a schedule ends the editing', async ({
  page,
  control,
}) => {
  await control('presence', { event: 'down' })
  await openAs(page, control, 'pemula', '/my-content')
  await text(page, 'Catatan dari Peron Dua').click()
  await expect(story(page)).toHaveAttribute('contenteditable', 'false')
  await control('presence', { event: 'up' })
  await expect(button(page, 'Selanjutnya')).toBeEnabled({ timeout: 20_000 })
  await control('presence', { event: 'schedule' })
  await button(page, 'Continue').click()
  await expect(text(page, 'Dijadwalkan 2')).toBeVisible()
  await expect(text(page, 'sudah dijadwalkan tayang oleh')).toBeInViewport()
  await expectNoSocket(control)
})

test('words that an editor published without come back when the story is revised', async ({
  page,
  control,
}) => {
  await edit(page, control)
  await control('presence', { event: 'publish' })
  await expect(text(page, 'masih ada di ponsel ini')).toBeVisible()
  await button(page, 'Continue').click()
  await expect(text(page, 'Belajar Menawar')).toBeInViewport()
  await page.getByText('Ubah', { exact: true }).nth(1).click()
  await expect(story(page)).toContainText('menulis ini. Baru saja.')
  await lastSave(control).toContain('Baru saja.')
})

test('a story that the newsroom has scheduled is found again, and words typed before in a new draft', async ({
  page,
  control,
}) => {
  await control('fail', { operation: 'updateDraftStory', with: 'error' })
  await edit(page, control)
  await control('presence', { event: 'schedule' })
  await expect(text(page, 'masih ada di ponsel ini')).toBeVisible()
  await control('heal')
  await button(page, 'Continue').click()
  await expect(text(page, 'sudah dijadwalkan tayang oleh')).toBeInViewport()
  await text(page, 'Catatan dari Peron Dua').click()
  await expect(text(page, 'ada di draf baru')).toBeVisible()
  await expect(story(page)).toHaveAttribute('contenteditable', 'false')
})

test('a late reply to an older save takes nothing from the phone that was typed after it', async ({
  page,
  control,
}) => {
  const letRepliesCome = await hold(page, 'replies', 'mutation updateDraftStory')
  await edit(page, control)
  await lastSave(control).toContain('Baru saja.')
  await typeAfter(page, 'Kereta terlambat', ' Lalu hujan.')
  await control('presence', { event: 'publish' })
  await expect(text(page, 'masih ada di ponsel ini')).toBeVisible()
  await button(page, 'Continue').click()
  await expect(text(page, 'Belajar Menawar')).toBeInViewport()
  await letRepliesCome()
  await text(page, /^Draf/).click()
  await expect(text(page, 'Sambal yang Tidak')).toBeInViewport()
  // The published one stands in the next tab.
  await expect(page.getByText('Catatan dari Peron Dua').first()).not.toBeInViewport()
  await text(page, /^Tayang/).click()
  await page.getByText('Ubah', { exact: true }).nth(1).click()
  await expect(story(page)).toContainText('menulis ini. Baru saja. Lalu hujan.')
})

test('a story with one of everything keeps its blocks through an edit', async ({
  page,
  control,
}) => {
  await openAs(page, control, 'ratna', '/editor/semua-jenis-isi')
  await expect(story(page)).toHaveAttribute('contenteditable', 'true')
  await setAppState(page, 'background')
  await lastSave(control).not.toBe('')
  await setAppState(page, 'active')
  await story(page).getByText('Semua yang Bisa Dimuat').first().click()
  await expect(button(page, 'Miring')).toBeEnabled()
  await page.keyboard.type('#@#')
  await lastSave(control).toContain('#@#')

  type Block = { type: string; data: object }
  const [before, after] = [0, -1].map(async position => {
    const content = (await saves(control)).at(position) ?? ''
    return JSON.parse(content).document.nodes.map(({ type, data }: Block) => ({ type, data }))
  })
  expect(await after).toEqual(expect.arrayContaining(await before))
})

test('words without a connection come later, but never on the next editor’s work', async ({
  page,
  control,
}) => {
  await edit(page, control)
  await expect(text(page, 'Tersimpan')).toBeVisible({ timeout: 20_000 })
  const slug = /editor\/([^?]+)/.exec(page.url())?.[1] ?? ''
  const goOffline = async (words: string) => {
    await setConnected(page, false)
    await page.keyboard.type(words)
    await expect(text(page, 'Gagal menyimpan')).toBeVisible()
    await control('presence', { event: 'down' })
    await expect(story(page)).toHaveAttribute('contenteditable', 'false')
    await expectNoSocket(control)
  }
  const goOnline = async () => {
    await setConnected(page, true)
    await control('presence', { event: 'up' })
  }

  await goOffline(' Tanpa sinyal.')
  await goOnline()
  await lastSave(control).toContain('Baru saja. Tanpa sinyal.')

  await typeAfter(page, 'Kereta terlambat', '')
  await goOffline(' Terlambat.')
  await control('presence', { event: 'hold', slug })
  await goOnline()
  await expect(text(page, 'sedang dibuka oleh editor lorvanta')).toBeVisible({ timeout: 20_000 })
  await lastSave(control).not.toContain('Terlambat.')

  await button(page, 'Kembali').click()
  await control('presence', { event: 'release', slug })
  await text(page, 'Catatan dari Peron Dua').click()
  await expect(story(page)).toContainText('Tanpa sinyal. Terlambat.')
  await lastSave(control).toContain('Tanpa sinyal. Terlambat.')
})

test('words typed without a connection outlive the end of the app', async ({ page, control }) => {
  await edit(page, control)
  await setConnected(page, false)
  await page.keyboard.type(' Tanpa sinyal.')
  await leaveAppWith(page, 'Tanpa sinyal.')
  await setConnected(page, true)
  expect(await saves(control)).toEqual([])
  // The settings have an address of their own, which must load the draft first.
  await page.goto(`${new URL(page.url()).pathname}/pre-publish/summary-social`)
  await expect(story(page)).toContainText('Baru saja. Tanpa sinyal.')
  await lastSave(control).toContain('Baru saja. Tanpa sinyal.')
})

test('a draft that is gone lets its writer out, and the words stay in a new one', async ({
  page,
  control,
}) => {
  await control('fail', { operation: 'updateDraftStory', with: 'error', code: 'NotFound' })
  await edit(page, control)
  await button(page, 'Halaman sebelumnya').click()
  await button(page, 'Ya').click()
  await expect(page).toHaveURL(/my-content$/)
  await openNewerOfTwo(page)
  await expect(story(page)).toContainText('Baru saja.')
})

test('words for a draft that was deleted on another device come back in a new one', async ({
  page,
  browser,
  control,
}, { testId }) => {
  await edit(page, control)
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

  const laptop = await browser.newPage()
  await enterWorld(laptop.context(), testId)
  await openAs(laptop, control, 'kolumnis', '/my-content')
  await laptop.getByText('Hapus', { exact: true }).first().click()
  await button(laptop, 'Ya').click()
  await expect(text(laptop, 'Konten berhasil dihapus')).toBeVisible()
  await laptop.close()

  await page.goto('/my-content')
  await expect(text(page, 'ada di draf baru')).toBeVisible()
  await text(page, 'Catatan dari Peron Dua').click()
  await expect(story(page)).toContainText('Baru saja. Tanpa sinyal.')
  await button(page, 'Selanjutnya').click()
  await expect(text(page, 'Channel (harus').locator('..')).toHaveText(/diisi\)\w/)
})

test('a save that failed before a takeover is not tried again after it', async ({
  page,
  control,
}) => {
  await control('fail', { operation: 'updateDraftStory', with: '500' })
  await edit(page, control)
  await expect(text(page, 'Gagal menyimpan')).toBeVisible()
  await control('presence', { event: 'take' })
  await button(page, 'Continue Writing').click()
  await expect(story(page)).toHaveAttribute('contenteditable', 'false')
  await control('heal')
  const before = await saves(control)
  await setAppState(page, 'background')
  await expect(story(page)).toContainText('Baru saja.')
  expect(await saves(control)).toEqual(before)
})
