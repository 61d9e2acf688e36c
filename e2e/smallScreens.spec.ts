import type { Locator, Page } from '@playwright/test'
import sharp from 'sharp'
import { classic, expect } from './reader'
import { open, overrideField, test } from './sandbox'
import { scrollTo } from './scrollTo'

test.use({ viewport: { width: 320, height: 640 } })

const getBox = async (target: Locator) =>
  (await target.boundingBox()) ?? Promise.reject(new Error('It isn’t rendered'))

test('a tap just beside the reaction icon opens a picker that fits the screen', async ({
  page,
}) => {
  await open(page, '/siapa-saja/ada-polling')
  await expect(page.getByText('Kapan Sebaiknya Kita Membaca Berita?').last()).toBeInViewport()
  const icon = page.getByTestId('add-emoji').last()
  await icon.click({ trial: true })
  const { x, y } = await getBox(icon)
  await page.touchscreen.tap(x - 4, y - 9)
  const reactions = page.getByLabel('reaction-overlay').getByRole('button')
  await expect(reactions.first()).toBeInViewport({ ratio: 1 })
  await expect(reactions.last()).toBeInViewport({ ratio: 1 })
})

test('a tap just beside an icon of the share bar or of the header presses the icon', async ({
  page,
}) => {
  await open(page, '/lorvanta-plus')
  const tapBeside = async (icon: Locator) => {
    await icon.click({ trial: true })
    const { x, y, width } = await getBox(icon)
    await page.touchscreen.tap(x + width / 2, y - 6)
  }
  await tapBeside(page.getByLabel('copy-link'))
  await expect(page.getByText('URL berhasil disalin')).toBeVisible()
  await tapBeside(page.getByLabel('btn-back'))
  await expect(page).toHaveURL('/')
})

test('a tap below the text of a carousel’s card opens the card', async ({ page }) => {
  await open(page)
  const title = page.getByText('Gol! Bahari United 1–0 Nusa Raya').first()
  await scrollTo(page, title)
  const card = title.locator('xpath=ancestor::div[*[1][@aria-label="Buka konten"]][1]')
  const { height } = await getBox(card)
  await card.click({ position: { x: 40, y: height - 10 } })
  await expect(page).toHaveURL(/quickpost/)
})

for (const [path, name, stored] of [
  ['/siti.kusumawardhaningrum', 'Siti Nurhalizah', {}],
  ['/nama-panjang/penulis-panjang', 'Siti Nurhalizah', {}],
  ['/channel/kanal-panjang', 'Kebudayaan', {}],
  ['/nama-panjang/penulis-panjang', 'Siti Nurhalizah', classic],
  ['/topic/topik-panjang', 'Pertanggungjawaban', classic],
] as const) {
  const interfaceName = stored === classic ? 'classic' : 'default'
  test(`a long name leaves room for the buttons beside it: ${interfaceName} ${path}`, async ({
    page,
  }) => {
    await open(page, '/', stored)
    await expect(page.getByRole('tab', { name: /Home|Beranda/ })).toBeVisible()
    await page.evaluate(path => globalThis.lorvantaTest.links.open(`lorvanta:/${path}`), path)
    const header = onTopPage(page.getByText(name), page).first()
    const back = onTopPage(page.getByLabel('btn-back'), page).first()
    await expect(header).toBeVisible()
    const [title, button] = [await getBox(header), await getBox(back)]
    expect(title.x).toBeGreaterThanOrEqual(button.x + button.width)
    expect(title.x + title.width).toBeLessThanOrEqual(320 - 44)
    await back.click()
    await expect(page).toHaveURL(/\/$/)
  })
}

const onTopPage = (target: Locator, page: Page) =>
  target.and(page.locator(':not([aria-hidden="true"] *):visible'))

test('the first line of a title over a cover has enough contrast', async ({ page }) => {
  await open(page, '/search/Rapat Panjang')
  const title = page.getByText('Rapat Panjang tentang Air Bersih').first()
  await scrollTo(page, title)
  // Scrolls the title to the middle, because the search field covers the lower end of the screen.
  await title.evaluate(text => text.scrollIntoView({ block: 'center' }))
  const { x, y, width } = await getBox(title)
  await title.evaluate(text => Object.assign(text.style, { color: 'transparent' }))
  const firstLine = await page.screenshot({ clip: { x, y, width, height: 24 } })
  const { channels } = await sharp(firstLine).removeAlpha().stats()
  const brightest = Math.max(...channels.map(({ max }) => max))
  // White letters need a contrast of 4.5, which a grey of 118 still gives them.
  expect(brightest).toBeLessThanOrEqual(118)
})

test('a cover grows with a long title, so that the author’s name stays readable', async ({
  page,
}) => {
  await overrideField(
    page,
    'title',
    'Pertanggungjawaban Penyelenggaraan Transportasi Antarkota Dipertanyakan Warganya',
  )
  await open(page, '/breakingnews/letusan-gunung-sanggara')
  const author = page.getByText('Suara Lereng').first()
  await scrollTo(page, author)
  const cover = page.getByLabel('Buka konten').locator('xpath=../..').filter({ has: author })
  const name = await getBox(author)
  const badge = await getBox(cover.getByText('Konten Media Partner'))
  expect(badge.y).toBeGreaterThanOrEqual(name.y + name.height)
})

test('the name, the play icon and the title of a video don’t overlap on a card of half the screen’s width', async ({
  page,
}) => {
  await open(page, '/search/kereta')
  const title = page.getByText('Naik kereta pesisir').first()
  await scrollTo(page, title)
  const card = page
    .locator('div')
    .filter({ has: title })
    .filter({ has: page.getByTestId('play') })
  const name = await getBox(card.last().getByText('lorvanta'))
  const playIcon = await getBox(card.last().getByTestId('play'))
  expect(name.width).toBeGreaterThan(30)
  expect(name.y + name.height).toBeLessThanOrEqual(playIcon.y)
  expect(playIcon.y + playIcon.height).toBeLessThanOrEqual((await getBox(title)).y)
})

test('the mark of a verified writer stays beside the last word of a name that takes two lines', async ({
  page,
}) => {
  await open(page, '/user-campaign/kampanye-1')
  const name = page.getByTestId('author-name').filter({ hasText: 'Intan Purnamasari' })
  const mark = name.locator('img')
  await expect(mark).toBeVisible()
  expect((await getBox(mark)).x).toBeGreaterThan((await getBox(name)).x + 50)
})
