import { expect, type Locator } from '@playwright/test'
import { classic } from './reader'
import { open, test } from './sandbox'
import { readVisibleTexts, scrollTo, turnWheel, waitUntilStable } from './scrollTo'

for (const [name, path, stored] of [
  ['default', '/latest', {}],
  ['classic', '/breakingnews/letusan-gunung-sanggara', classic],
] as const) {
  test(`a phone that is unfolded in the middle of a feed shows the same story (${name})`, async ({
    page,
  }) => {
    await open(page, path, stored)
    await expect.poll(() => readVisibleTexts(page)).not.toEqual([])
    await page.mouse.move(6, 500)
    for (let turn = 0; turn < 20; turn++) await turnWheel(page, 250)
    const [textBefore] = await waitUntilStable(() => readVisibleTexts(page))
    for (const width of [640, 320, 640, 412]) {
      await page.setViewportSize({ width, height: 892 })
      expect(await waitUntilStable(() => readVisibleTexts(page))).toContain(textBefore)
    }
  })
}

test('a reader at the top stays there when the header changes its height', async ({ page }) => {
  const header = page.getByText('Kumpulan berita dan konten').locator('visible=true')
  const readTop = () => header.evaluate(element => element.getBoundingClientRect().top)
  await open(page, '/audio-story')
  await expect(page.getByText('Suara Pasar Sebelum Matahari')).toBeVisible()
  const top = await waitUntilStable(readTop)
  for (const width of [640, 412, 320]) {
    await page.setViewportSize({ width, height: 892 })
    expect(await waitUntilStable(readTop)).toBe(top)
  }
})

test('the bar of a story names its counts as soon as there is enough space', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 892 })
  await open(page, '/siapa-saja/berita-bergulir')
  const count = (text: RegExp) => page.getByText(text).locator('visible=true')
  await expect(count(/^149$/)).toBeVisible()
  await expect(count(/^27$/)).toBeVisible()
  await page.setViewportSize({ width: 640, height: 892 })
  await expect(count(/^149 reaksi$/)).toBeVisible()
  await expect(count(/^27 komentar$/)).toBeVisible()
})

test('the search button stays on the screen when the phone is turned', async ({ page }) => {
  await open(page)
  const button = page.getByLabel('Cari', { exact: true })
  for (const [width, height] of [
    [412, 892],
    [892, 412],
    [412, 892],
  ]) {
    await page.setViewportSize({ width, height })
    await expect(button).toBeInViewport({ ratio: 1 })
  }
})

test('the search button stays beside navigation buttons at the side of the screen', async ({
  page,
}) => {
  await open(page)
  await page.setViewportSize({ width: 800, height: 360 })
  const button = page.getByLabel('Cari', { exact: true })
  await expect(button).toBeInViewport({ ratio: 1 })
  await page.addStyleTag({ content: '#root { margin-right: 48px }' })
  await expect.poll(async () => (await button.boundingBox())?.x).toBe(800 - 48 - 16 - 60)
})

test('a search button that was dragged away returns there when the phone is turned back', async ({
  page,
}) => {
  await open(page)
  const button = page.getByLabel('Cari', { exact: true })
  await expect(button).toBeInViewport({ ratio: 1 })
  await page.mouse.move(366, 699)
  await page.mouse.down()
  await page.mouse.move(60, 300, { steps: 8 })
  await page.mouse.up()
  const readPosition = () => button.boundingBox()
  const position = await waitUntilStable(readPosition)
  expect(position?.x).toBe(16)
  await page.setViewportSize({ width: 892, height: 412 })
  await expect(button).toBeInViewport({ ratio: 1 })
  await page.setViewportSize({ width: 412, height: 892 })
  await expect.poll(readPosition).toEqual(position)
})

for (const [path, name] of [
  ['/siapa-saja/ada-polling', 'Kapan Sebaiknya Kita Membaca Berita?'],
  ['/breakingnews', 'Informasi penting disajikan secara kronologis'],
]) {
  test(`the title on the cover of ${path} is visible when the phone is turned`, async ({
    page,
  }) => {
    await open(page, path)
    const title = page.getByText(name).first()
    await expect(title).toBeInViewport({ ratio: 1 })
    await page.setViewportSize({ width: 892, height: 412 })
    await waitUntilStable(() => title.boundingBox())
    await expect(title).toBeInViewport({ ratio: 1 })
  })
}

test('a long title in large letters begins below the header when the phone is turned', async ({
  page,
}) => {
  await open(page, '/nama-panjang/penerbit-panjang')
  const title = page.getByTestId('story-title')
  await expect(title).toBeInViewport({ ratio: 1 })
  await page.addStyleTag({
    content:
      '[data-testid=story-title] { font-size: 56px !important; line-height: 76px !important }',
  })
  await page.setViewportSize({ width: 640, height: 320 })
  await expect.poll(async () => (await title.boundingBox())?.y).toBeGreaterThan(56)
})

test('the header is solid above the text of a story when the phone is turned', async ({ page }) => {
  await open(page, '/nama-panjang/penerbit-panjang')
  await expect(page.getByTestId('story-title')).toBeInViewport({ ratio: 1 })
  await page.setViewportSize({ width: 800, height: 360 })
  await page.mouse.move(400, 200)
  await turnWheel(page, 300)
  // The light letters that are readable only on the cover.
  const light = page.locator('[aria-hidden]', { hasText: 'Pusat Pemberitaan' }).last()
  await expect(light).toHaveCSS('opacity', '0')
})

test('the header and links of breaking news are solid above its text when the phone is turned', async ({
  page,
}) => {
  await open(page, '/breakingnews/letusan-gunung-sanggara')
  await expect(page.getByText('Aktifkan Notifikasi').last()).toBeInViewport()
  await page.setViewportSize({ width: 800, height: 360 })
  await page.mouse.move(400, 200)
  await turnWheel(page, 300)
  // The links appear together with the solid header.
  const isShown = () =>
    page.getByText('Peta lokasi').evaluate(link => link.checkVisibility({ opacityProperty: true }))
  await expect.poll(isShown).toBe(true)
})

test('the link to the support, which loaded in landscape, is visible when the phone is turned back', async ({
  page,
}) => {
  await open(page, '/latest')
  await expect.poll(() => readVisibleTexts(page)).not.toEqual([])
  await page.setViewportSize({ width: 640, height: 320 })
  await page.evaluate(() =>
    globalThis.lorvantaTest.links.open('lorvanta://verification/register?email=a@lorvanta.example'),
  )
  const link = page.getByText('Hubungi kami')
  await expect(link).toBeInViewport({ ratio: 1 })
  await page.setViewportSize({ width: 320, height: 640 })
  await waitUntilStable(() => link.boundingBox())
  await expect(link).toBeInViewport({ ratio: 1 })
})

test('an embed that loaded in landscape fits the phone when it is turned back', async ({
  page,
}) => {
  await open(page, '/siapa-saja/semua-jenis-isi')
  await expect.poll(() => readVisibleTexts(page)).not.toEqual([])
  await page.setViewportSize({ width: 800, height: 600 })
  const embed = page.locator('iframe').first()
  await scrollTo(page, embed)
  await page.setViewportSize({ width: 412, height: 892 })
  await expect.poll(async () => (await embed.boundingBox())?.width).toBe(372)
})

test('a portrait video isn’t cut off in landscape, and its buttons don’t overlap', async ({
  page,
}) => {
  await open(page, '/siapa-saja/video/66120300')
  const current = page.getByTestId('current-video')
  await expect(current.locator('video')).toHaveCSS('object-fit', 'cover')
  await page.setViewportSize({ width: 800, height: 310 })
  await expect(current.locator('video')).toHaveCSS('object-fit', 'contain')
  for (const name of ['Suka', 'Komentar', 'Bagikan', 'Laporkan', 'Matikan suara']) {
    await current.getByLabel(name, { exact: true }).click({ trial: true })
  }
})

for (const [path, headline] of [
  ['/snap/snap-5/0', 'Foto: Evakuasi Truk di Tikungan Cemara'],
  ['/snap/snap-7/0', 'Video: Delapan Detik di Atas Rel'],
]) {
  test(`a snap’s title is readable in landscape: ${headline}`, async ({ page }) => {
    await open(page, path)
    const snap = page.getByTestId('active-snap')
    const title = snap.getByText(headline)
    await expect(title).toBeInViewport({ ratio: 1 })
    // Otherwise the snap goes on to its next item.
    await page.evaluate(() => globalThis.lorvantaTest.appState.set('background'))
    await page.setViewportSize({ width: 800, height: 360 })
    await expect(title).toBeInViewport({ ratio: 1 })
    const getTop = async (target: Locator) => (await target.boundingBox())?.y ?? Number.NaN
    const header = await getTop(snap.getByLabel('btn-close-snap'))
    const link = await getTop(snap.getByText('selengkapnya'))
    expect(await getTop(title)).toBeGreaterThan(header + 30)
    expect(await getTop(title)).toBeLessThan(link - 30)
  })
}
