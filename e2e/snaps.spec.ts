import { expect, type Page } from '@playwright/test'
import { openLink } from './accountSteps'
import { drag, labelled, visibleText } from './media'
import { open, test, toLocalhost } from './sandbox'

const active = (page: Page) => page.getByTestId('active-snap')
const expectBarsFinished = (page: Page, count: number) =>
  expect(active(page).getByTestId('snap-bar-FINISHED')).toHaveCount(count)
const tap = (page: Page, zone: 'Sebelumnya' | 'Berikutnya') =>
  active(page)
    .getByLabel(zone)
    .tap({ position: { x: 50, y: 130 } })

async function expectSnap(page: Page, title: string) {
  await expect(active(page).getByTestId('snap-subject')).toContainText(title)
  await expect(active(page)).toBeInViewport({ ratio: 0.99 })
}

test('a reader taps and drags through the snaps, and leaves the viewer in one step', async ({
  page,
}) => {
  await open(page)
  await visibleText(page, 'Rasa & Jalan').click()
  await expectSnap(page, 'Rasa & Jalan')
  await expectBarsFinished(page, 0)
  const steps = await page.evaluate(() => history.length)

  const count = await active(page)
    .getByTestId(/^snap-bar-/)
    .count()
  for (let finished = 1; finished < count; finished++) {
    await tap(page, 'Berikutnya')
    await expectBarsFinished(page, finished)
  }
  await tap(page, 'Berikutnya')
  await expectSnap(page, 'Naik Kereta')
  await drag(page, [380, 300], [40, 300])
  await expectSnap(page, 'Kilas Hari Ini')
  await tap(page, 'Sebelumnya')
  await expectSnap(page, 'Naik Kereta')
  expect(await page.evaluate(() => history.length)).toBe(steps)

  await active(page).getByLabel('btn-close-snap').click()
  await expect(active(page)).toHaveCount(0)
})

test('a tap right after a drag changes the snap', async ({ page }) => {
  // Delays the timer that ends the drag, as in a busy browser.
  await page.addInitScript(() => {
    const originalSetTimeout = setTimeout
    const lateTimeout = (callback: () => void, ms?: number) =>
      originalSetTimeout(callback, ms === 50 ? 5000 : ms)
    Object.assign(globalThis, { setTimeout: lateTimeout })
  })
  await open(page)
  await visibleText(page, 'Naik Kereta').click()
  await expectSnap(page, 'Naik Kereta')
  await page.mouse.move(380, 300)
  await page.mouse.down()
  // Inserts the pressed element again, as a re-render can, so that releasing the mouse isn't a click.
  await page.evaluate(() => {
    const pressed = document.elementFromPoint(380, 300)
    const next = pressed?.nextSibling ?? null
    const parent = pressed?.parentNode
    pressed?.remove()
    if (pressed) parent?.insertBefore(pressed, next)
  })
  await page.mouse.move(40, 300, { steps: 8 })
  await page.mouse.up()
  await expectSnap(page, 'Kilas Hari Ini')
  await tap(page, 'Sebelumnya')
  await expectSnap(page, 'Naik Kereta')
})

test('an item of a snap ends after its time, and is paused during a press and while another page is open', async ({
  page,
}) => {
  await page.clock.install()
  await open(page, '/snap/snap-5/aud-3')
  await expect(visibleText(page, 'Kereta Terakhir ke Timur')).toBeVisible()
  const url = page.url()

  await page.mouse.move(206, 400)
  await page.mouse.down()
  await page.clock.runFor(1000)
  await page.clock.fastForward(20_000)
  await page.mouse.up()
  await active(page).getByText('Dengar audio selengkapnya').click()
  await expect(visibleText(page, 'Bagikan Audio')).toBeVisible()
  await page.clock.fastForward(20_000)
  await page.goBack()
  await expect(page).toHaveURL(url)
  await expect(active(page)).toBeVisible()

  await page.clock.fastForward(15_000)
  await expect(page).not.toHaveURL(url)
  await expect(page).toHaveURL(/snap\/snap-5\//)
})

test('a snap that failed to load plays after a retry, and an empty snap is removed from the home', async ({
  page,
  control,
}) => {
  await control('fail', { operation: 'FindAllSnapItemsBySnapID', with: 'error' })
  await open(page, '/snap/snap-7/0')
  await expect(active(page).getByText('Ooppss..')).toBeVisible()
  await control('heal')
  await active(page).getByText('Muat ulang').click()
  await expectSnap(page, 'Serba-serbi')
  await drag(page, [380, 130], [40, 130])
  await active(page).getByText('Muat ulang').click()
  await active(page).getByText('Kembali ke beranda').click()

  await expect(visibleText(page, 'Sanggara')).toBeVisible()
  await page.getByText('Rasa & Jalan').first().hover()
  await page.mouse.wheel(2000, 0)
  await expect(visibleText(page, 'Serba-serbi')).toBeInViewport()
  await expect(page.getByText('Sudah Lewat')).toHaveCount(0)
})

test('a link to a snap that is opened during an outage shows a retry', async ({
  page,
  control,
}) => {
  await control('fail', { path: '/v4/graphql', with: 'error' })
  await control('fail', { path: '/graphql', with: 'error' })
  await open(page, '/snap/snap-7/0')
  await expect(visibleText(page, 'Ooppss..')).toBeVisible()
  await control('heal')
  await visibleText(page, 'Muat ulang').click()
  await expectSnap(page, 'Serba-serbi')
})

const dropNewestFromList = (page: Page, beforeResponse?: () => Promise<unknown>) =>
  page.route(/graphql/, async route => {
    const response = await route.fetch({ url: toLocalhost(route.request().url()) })
    const text = await response.text()
    if (text.includes('FindAllActiveSnaps')) await beforeResponse?.()
    const json = JSON.parse(text, (key, value) =>
      key === 'FindAllActiveSnaps' ? value?.slice(1) : value,
    )
    await route.fulfill({ response, json })
  })

test('a link opens a snap that is newer than the loaded list, also after a failure', async ({
  page,
  control,
}) => {
  await dropNewestFromList(page)
  await control('fail', { operation: 'FindSnapByID', with: 'error' })
  await open(page)
  await expect(visibleText(page, 'Rasa & Jalan')).toBeVisible()
  await openLink(page, '/snap/snap-1/0')
  await expect(visibleText(page, 'Ooppss..')).toBeVisible()
  await control('heal')
  await visibleText(page, 'Muat ulang').click()
  await expectSnap(page, 'Sanggara')
  await drag(page, [380, 300], [40, 300])
  await expectSnap(page, 'Rasa & Jalan')
  await drag(page, [40, 300], [380, 300])
  await expectSnap(page, 'Sanggara')
})

test('a link that starts the app opens a snap that is missing in a list that loads later', async ({
  page,
}) => {
  const lookup = page.waitForResponse(async response =>
    (await response.text().catch(() => '')).includes('FindSnapByID'),
  )
  await dropNewestFromList(page, () => lookup)
  await open(page, '/snap/snap-1/0')
  await expectSnap(page, 'Sanggara')
})

test('disturbing pictures are fetched only blurred', async ({ page }) => {
  const fetched: string[] = []
  page.on('request', request => {
    if (request.url().includes('gal-mengganggu')) fetched.push(request.url())
  })
  // The story with the disturbing pictures is the snap's oldest item, so it has the index 0.
  await open(page, '/snap/snap-5/0')
  await expect(visibleText(page, 'Foto: Evakuasi Truk')).toBeVisible()
  await expect.poll(() => fetched.length).toBeGreaterThan(3)
  expect(fetched.filter(url => !url.includes('blur'))).toEqual([])
})

test('a slow snap and an expired one can be closed', async ({ page, control }) => {
  await open(page, '/stories/snap-lama/1')
  await expect(visibleText(page, 'Konten tidak tersedia')).toBeVisible()
  await control('fail', { operation: 'FindAllSnapItemsBySnapID', delay: '30000' })
  await page.goto('/snap/snap-1/0')
  await expect(active(page).getByTestId('snap-placeholder')).toBeVisible()
  await labelled(page, 'btn-close-snap').click()
  await expect(page).not.toHaveURL(/snap/)
})
