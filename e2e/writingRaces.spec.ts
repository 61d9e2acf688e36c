import { type Browser, expect, type Page } from '@playwright/test'
import { countRequests } from './reader'
import { type Control, enterWorld, hold, onThisComputer, setConnected, test } from './sandbox'
import {
  button,
  edit,
  expectNoSocket,
  lastSave,
  openAs,
  openNewerOfTwo,
  saves,
  story,
  text,
  typeAfter,
} from './writing'

/** The writer's second device opens the same draft. */
async function openOnLaptop(browser: Browser, page: Page, control: Control, world: string) {
  const laptop = await browser.newPage()
  await enterWorld(laptop.context(), world)
  await openAs(laptop, control, 'kolumnis', new URL(page.url()).pathname)
  return laptop
}

async function typeAndSave(page: Page, control: Control, words: string) {
  await typeAfter(page, 'Kereta terlambat', words)
  await lastSave(control).toContain(words)
  await expect(text(page, 'Tersimpan')).toBeVisible()
}

async function closeAndOpen(page: Page) {
  await button(page, 'Halaman sebelumnya').click()
  await expect(page).toHaveURL(/my-content$/)
  await text(page, 'Catatan dari Peron Dua').click()
}

/** As with a replicated database: every read gives the version before the last save. */
async function lagReads(page: Page) {
  const versions: object[] = []
  await page.route(/graphql/, async route => {
    const request = route.request()
    if (!/updateDraftStory|findDraftBy/.test(request.postData() ?? '')) return route.fallback()
    const headers = { ...request.headers(), deduplicate: '' }
    const response = await route.fetch({ url: onThisComputer(request.url()), headers })
    const json = JSON.parse(await response.text(), (name, value) => {
      if (name === 'UpdateDraftStory' && value) versions.push(value)
      if (!name.startsWith('FindDraftBy')) return value
      if (versions.length === 0) versions.push(value)
      return versions.at(-2) ?? value
    })
    await route.fulfill({ response, json })
  })
}

test('a save that arrives a minute after its 504 takes no newer word away', async ({
  page,
  control,
}) => {
  await edit(page, control)
  await expect(text(page, 'Tersimpan')).toBeVisible()
  const operation = 'updateDraftStory'
  await control('fail', { operation, with: 'late', delay: 'heal', times: '1' })
  await page.keyboard.type(' Lalu hujan.')
  await expect(text(page, 'Gagal menyimpan')).toBeVisible()
  await typeAndSave(page, control, ' Lalu reda.')
  await closeAndOpen(page)
  await expect(story(page)).toContainText('Lalu hujan. Lalu reda.')
  await button(page, 'Halaman sebelumnya').click()
  await expect(page).toHaveURL(/my-content$/)

  const before = await saves(control)
  await control('heal')
  await text(page, 'Catatan dari Peron Dua').click()
  await expect(story(page)).toContainText('Lalu hujan. Lalu reda.')
  await expect.poll(() => saves(control)).toHaveLength(before.length + 1)
  await lastSave(control).toContain('Lalu hujan. Lalu reda.')
})

test('reads that lag behind the saves undo none of them', async ({ page, control }) => {
  await lagReads(page)
  await edit(page, control)
  await expect(text(page, 'Tersimpan')).toBeVisible()
  await typeAndSave(page, control, ' Lalu hujan.')
  await closeAndOpen(page)
  await typeAndSave(page, control, ' Lalu reda.')
  await lastSave(control).toContain('Baru saja. Lalu hujan. Lalu reda.')
  expect(await control('requests', { operation: 'createDraftStoryV2' })).toEqual([])
})

const NO_ROOM = 'memori ponsel ini penuh. Jika kamu keluar, perubahan itu akan hilang.'
for (const [way, leave] of Object.entries({
  'when the writer leaves': async (page: Page) => {
    await button(page, 'Halaman sebelumnya').click()
    await button(page, 'Ya').click()
  },
  'when an editor publishes the draft': (_page: Page, control: Control) =>
    control('presence', { event: 'publish' }),
})) {
  test(`a phone without room for the unsaved words says so ${way}`, async ({ page, control }) => {
    await page.addInitScript(() => {
      const { setItem } = Storage.prototype
      Storage.prototype.setItem = function (key, value) {
        if (key.includes('unsaved-draft')) throw new DOMException('', 'QuotaExceededError')
        setItem.call(this, key, value)
      }
    })
    await control('fail', { operation: 'updateDraftStory', with: 'error' })
    await edit(page, control)
    await leave(page, control)
    await expect(text(page, NO_ROOM)).toBeVisible()
  })
}

test('one device on a good line checks for other versions twice, and for a new draft never', async ({
  page,
  control,
}) => {
  const checks = () => countRequests(control, 'findDraftByID')
  await page.clock.install()
  await edit(page, control)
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
  await story(page).locator('[data-slate-node=element]').first().click()
  await page.keyboard.type('Sore di Stasiun Kecil')
  await expect(text(page, 'Tersimpan')).toBeVisible()
  await page.clock.fastForward('02:00')
  await page.keyboard.type(' Lagi')
  await lastSave(control).toContain('Kecil Lagi')
  await expect(text(page, 'Tersimpan')).toBeVisible()
  expect(await checks()).toBe(2)
})

test('two devices that write during an outage keep the words of both', async ({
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
  await edit(page, control)
  await expect(text(page, 'Tersimpan')).toBeVisible({ timeout: 20_000 })
  await setConnected(page, false)
  await page.keyboard.type(' Dari ponsel.')
  await expect(text(page, 'Gagal menyimpan')).toBeVisible()
  isCutOff = true
  for (const socket of sockets) await socket.close()
  await expectNoSocket(control)

  const laptop = await openOnLaptop(browser, page, control, testId)
  await typeAfter(laptop, 'Kereta terlambat', ' Dari laptop.')
  await lastSave(control).toContain('Dari laptop.')
  await laptop.close()
  await expectNoSocket(control)

  isCutOff = false
  await setConnected(page, true)
  await expect(text(page, 'ada di draf baru')).toBeVisible({ timeout: 20_000 })
  await expect(story(page)).toContainText('Baru saja. Dari laptop.')
  await button(page, 'Halaman sebelumnya').click()
  await openNewerOfTwo(page)
  await expect(story(page)).toContainText('Baru saja. Dari ponsel.')
})

test('a phone that gets its signal back sends no old words over newer ones from the laptop', async ({
  page,
  browser,
  control,
}, { testId }) => {
  await edit(page, control)
  await expect(text(page, 'Tersimpan')).toBeVisible()
  await setConnected(page, false)
  await page.keyboard.type(' Dari lift.')
  await expect(text(page, 'Gagal menyimpan')).toBeVisible()
  const laptop = await openOnLaptop(browser, page, control, testId)
  await typeAndSave(laptop, control, ' Dari laptop.')
  await laptop.close()

  // Now the phone's socket delivers the event that the laptop has opened the draft, and the editor sends its last save.
  await setConnected(page, true)
  await expect(text(page, 'masih ada di ponsel ini')).toBeVisible()
  await button(page, 'Continue').click()
  await text(page, 'Catatan dari Peron Dua').click()
  await expect(text(page, 'ada di draf baru')).toBeVisible()
  await expect(story(page)).toContainText('Baru saja. Dari laptop.')
  await button(page, 'Halaman sebelumnya').click()
  await openNewerOfTwo(page)
  await expect(story(page)).toContainText('Baru saja. Dari lift.')
})

test('a save of one device that lands late on the next one’s takes no word away', async ({
  page,
  browser,
  control,
}, { testId }) => {
  const letSavesLand = await hold(page, 'requests', 'mutation updateDraftStory')
  await edit(page, control)
  await expect(text(page, 'Meyimpan')).toBeVisible()

  const laptop = await openOnLaptop(browser, page, control, testId)
  await typeAfter(laptop, 'Kereta terlambat', ' Dari laptop.')
  await lastSave(control).toContain('Dari laptop.')
  await letSavesLand()
  await typeAfter(laptop, 'Kereta terlambat', ' Lagi.')
  await lastSave(control).toContain('Dari laptop. Lagi.')
  await laptop.close()

  await expect(page).toHaveURL(/my-content$/)
  await text(page, 'Catatan dari Peron Dua').click()
  await expect(text(page, 'ada di draf baru')).toBeVisible()
  await expect(story(page)).toContainText('menulis ini. Dari laptop. Lagi.')
  await page.goBack()
  await openNewerOfTwo(page)
  await expect(story(page)).toContainText('menulis ini. Baru saja.')
})
