import { type Browser, expect, type Page } from '@playwright/test'
import { countRequests } from './reader'
import {
  type Control,
  delayUntilReleased,
  selectSandboxState,
  setConnected,
  test,
  toLocalhost,
} from './sandbox'
import {
  button,
  expectLastSave,
  expectNoSocket,
  findStory,
  getSaves,
  openAndEdit,
  openAs,
  openNewerOfTwo,
  text,
  typeAfter,
} from './writing'

// The app's own pauses before it saves, retries and reconnects add up to a quarter of a minute in a test.
test.describe.configure({ timeout: 150_000 })

/** The writer's second device opens the same draft. */
async function openOnLaptop(browser: Browser, page: Page, control: Control, stateName: string) {
  const laptop = await browser.newPage()
  await selectSandboxState(laptop.context(), stateName)
  await openAs(laptop, control, 'kolumnis', new URL(page.url()).pathname)
  return laptop
}

async function typeAndSave(page: Page, control: Control, words: string) {
  await typeAfter(page, 'Kereta terlambat', words)
  await expectLastSave(control).toContain(words)
  await expect(text(page, 'Tersimpan')).toBeVisible()
}

async function closeAndReopen(page: Page) {
  await button(page, 'Halaman sebelumnya').click()
  await expect(page).toHaveURL(/my-content$/)
  await text(page, 'Catatan dari Peron Dua').click()
}

/** Like a database replica that lags: every query returns the version before the last save. */
async function returnPreviousVersions(page: Page) {
  const versions: object[] = []
  await page.route(/graphql/, async route => {
    const request = route.request()
    if (!/updateDraftStory|findDraftBy/.test(request.postData() ?? '')) return route.fallback()
    const headers = { ...request.headers(), deduplicate: '' }
    const response = await route.fetch({ url: toLocalhost(request.url()), headers })
    const json = JSON.parse(await response.text(), (name, value) => {
      if (name === 'UpdateDraftStory' && value) versions.push(value)
      if (!name.startsWith('FindDraftBy')) return value
      if (versions.length === 0) versions.push(value)
      return versions.at(-2) ?? value
    })
    await route.fulfill({ response, json })
  })
}

test('a save that the server applies a minute after its 504 doesn’t overwrite newer words', async ({
  page,
  control,
}) => {
  await openAndEdit(page, control)
  await expect(text(page, 'Tersimpan')).toBeVisible()
  const operation = 'updateDraftStory'
  await control('fail', { operation, with: 'late', delay: 'heal', times: '1' })
  await page.keyboard.type(' Lalu hujan.')
  await expect(text(page, 'Gagal menyimpan')).toBeVisible()
  await typeAndSave(page, control, ' Lalu reda.')
  await closeAndReopen(page)
  await expect(findStory(page)).toContainText('Lalu hujan. Lalu reda.')
  await button(page, 'Halaman sebelumnya').click()
  await expect(page).toHaveURL(/my-content$/)

  const before = await getSaves(control)
  await control('heal')
  await text(page, 'Catatan dari Peron Dua').click()
  await expect(findStory(page)).toContainText('Lalu hujan. Lalu reda.')
  await expect.poll(() => getSaves(control)).toHaveLength(before.length + 1)
  await expectLastSave(control).toContain('Lalu hujan. Lalu reda.')
})

test('queries that return the version before the last save don’t undo the save', async ({
  page,
  control,
}) => {
  await returnPreviousVersions(page)
  await openAndEdit(page, control)
  await expect(text(page, 'Tersimpan')).toBeVisible()
  await typeAndSave(page, control, ' Lalu hujan.')
  await closeAndReopen(page)
  await typeAndSave(page, control, ' Lalu reda.')
  await expectLastSave(control).toContain('Baru saja. Lalu hujan. Lalu reda.')
  expect(await control('requests', { operation: 'createDraftStoryV2' })).toEqual([])
})

const STORAGE_FULL = 'memori ponsel ini penuh. Jika kamu keluar, perubahan itu akan hilang.'
for (const [occasion, leave] of Object.entries({
  'when the writer leaves': async (page: Page) => {
    await button(page, 'Halaman sebelumnya').click()
    await button(page, 'Ya').click()
  },
  'when an editor publishes the draft': (_page: Page, control: Control) =>
    control('presence', { event: 'publish' }),
})) {
  test(`if the phone’s storage is full, a warning says that unsaved words will be lost, ${occasion}`, async ({
    page,
    control,
  }) => {
    await page.addInitScript(() => {
      const { setItem } = Storage.prototype
      Storage.prototype.setItem = function (key, value) {
        if (key.includes('unsaved-draft')) throw new DOMException('', 'QuotaExceededError')
        setItem.call(this, key, value)
      }
    })
    await control('fail', { operation: 'updateDraftStory', with: 'error' })
    await openAndEdit(page, control)
    await leave(page, control)
    await expect(text(page, STORAGE_FULL)).toBeVisible()
  })
}

test('with one device and a good connection, an existing draft sends findDraftByID twice, a new one never', async ({
  page,
  control,
}) => {
  const checks = () => countRequests(control, 'findDraftByID')
  await page.clock.install()
  await openAndEdit(page, control)
  await expect.poll(checks).toBe(1)
  await expect(text(page, 'Tersimpan')).toBeVisible()
  await page.clock.fastForward('02:00')
  await expect.poll(checks).toBe(2)
  await typeAndSave(page, control, ' Lalu hujan.')
  await page.clock.fastForward('02:00')
  await typeAndSave(page, control, ' Lalu reda.')
  await button(page, 'Halaman sebelumnya').click()
  await expect(page).toHaveURL(/my-content$/)
  await page.clock.fastForward('02:00')

  await page.goto('/editor')
  await expect(page).toHaveURL(/untitled-/)
  await findStory(page).locator('[data-slate-node=element]').first().click()
  await page.keyboard.type('Sore di Stasiun Kecil')
  await expect(text(page, 'Tersimpan')).toBeVisible()
  await page.clock.fastForward('02:00')
  await page.keyboard.type(' Lagi')
  await expectLastSave(control).toContain('Kecil Lagi')
  await expect(text(page, 'Tersimpan')).toBeVisible()
  expect(await checks()).toBe(2)
})

test('what two devices write while one is offline is kept in two drafts', async ({
  page,
  browser,
  control,
}, { testId }) => {
  let isCutOff = false
  const sockets: { close(): Promise<void> }[] = []
  await page.routeWebSocket(/\/editor/, socket => {
    if (isCutOff) return socket.close()
    sockets.push(socket, socket.connectToServer())
  })
  await openAndEdit(page, control)
  await expect(text(page, 'Tersimpan')).toBeVisible({ timeout: 20_000 })
  await setConnected(page, false)
  await page.keyboard.type(' Dari ponsel.')
  await expect(text(page, 'Gagal menyimpan')).toBeVisible()
  isCutOff = true
  for (const socket of sockets) await socket.close()
  await expectNoSocket(control)

  const laptop = await openOnLaptop(browser, page, control, testId)
  await typeAfter(laptop, 'Kereta terlambat', ' Dari laptop.')
  await expectLastSave(control).toContain('Dari laptop.')
  await laptop.close()
  await expectNoSocket(control)

  isCutOff = false
  await setConnected(page, true)
  await expect(text(page, 'ada di draf baru')).toBeVisible({ timeout: 20_000 })
  await expect(findStory(page)).toContainText('Baru saja. Dari laptop.')
  await button(page, 'Halaman sebelumnya').click()
  await openNewerOfTwo(page)
  await expect(findStory(page)).toContainText('Baru saja. Dari ponsel.')
})

for (const isComparing of [false, true]) {
  test(`a phone that comes back online doesn’t overwrite newer words from the laptop${isComparing ? ', also if an autosave is comparing the versions' : ''}`, async ({
    page,
    browser,
    control,
  }, { testId }) => {
    const socketOpened = page.waitForEvent('websocket')
    await openAndEdit(page, control)
    await expect(text(page, 'Tersimpan')).toBeVisible()
    await setConnected(page, false)
    await page.keyboard.type(' Dari lift.')
    await expect(text(page, 'Gagal menyimpan')).toBeVisible()
    const laptop = await openOnLaptop(browser, page, control, testId)
    await typeAndSave(laptop, control, ' Dari laptop.')
    await laptop.close()

    // The app has to know that it is online before the phone's socket delivers the event that the laptop has opened the
    // draft. An autosave that finds the laptop's version before the event would reload the editor, so the responses
    // with this version wait for the event.
    const query = 'query findDraftByID'
    const releaseVersions = await delayUntilReleased(page, 'responses', query)
    const comparison = page.waitForRequest(request => !!request.postData()?.includes(query))
    const eventReceived = (await socketOpened).waitForEvent('framereceived')
    await page.evaluate(() => globalThis.lorvantaTest.network.set(true))
    if (isComparing) await comparison
    await page.context().setOffline(false)
    await eventReceived
    await releaseVersions()
    await expect(text(page, 'masih ada di ponsel ini')).toBeVisible()
    await button(page, 'Continue').click()
    await text(page, 'Catatan dari Peron Dua').click()
    await expect(text(page, 'ada di draf baru')).toBeVisible()
    await expect(findStory(page)).toContainText('Baru saja. Dari laptop.')
    await button(page, 'Halaman sebelumnya').click()
    await openNewerOfTwo(page)
    await expect(findStory(page)).toContainText('Baru saja. Dari lift.')
  })
}

test('if a delayed save of the phone overwrites the laptop’s save, no words of either device are lost', async ({
  page,
  browser,
  control,
}, { testId }) => {
  const releaseSaves = await delayUntilReleased(page, 'requests', 'mutation updateDraftStory')
  await openAndEdit(page, control)
  await expect(text(page, 'Meyimpan')).toBeVisible()

  const laptop = await openOnLaptop(browser, page, control, testId)
  await typeAfter(laptop, 'Kereta terlambat', ' Dari laptop.')
  await expectLastSave(control).toContain('Dari laptop.')
  await releaseSaves()
  await typeAfter(laptop, 'Kereta terlambat', ' Lagi.')
  await expectLastSave(control).toContain('Dari laptop. Lagi.')
  await laptop.close()

  await expect(page).toHaveURL(/my-content$/)
  await text(page, 'Catatan dari Peron Dua').click()
  await expect(text(page, 'ada di draf baru')).toBeVisible()
  await expect(findStory(page)).toContainText('menulis ini. Dari laptop. Lagi.')
  await page.goBack()
  await openNewerOfTwo(page)
  await expect(findStory(page)).toContainText('menulis ini. Baru saja.')
})
