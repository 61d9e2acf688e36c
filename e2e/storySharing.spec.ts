import { expect, type Page } from '@playwright/test'
import { gallery } from './addresses'
import { classic, eventsOf } from './reader'
import { open, signIn, test } from './sandbox'

const path = '/siapa-saja/terbit-sejam'

const callsOf = (page: Page, service: string) =>
  page.evaluate(name => globalThis.lorvantaTest.callsOf(name), service)

/** Waits until a card was shared to Instagram, and resolves to the link on its sticker. */
async function expectSharedCard(page: Page) {
  const notice = page.getByText('Membuka Instagram Stories')
  await expect(notice).toBeInViewport()
  await expect(notice).toHaveCount(0, { timeout: 30_000 })
  const calls = await callsOf(page, 'share')
  expect(calls.map(({ name }) => name)).toEqual(['openInstagramStory'])
  const { backgroundImage, linkUrl } = calls[0].values[0] as Record<string, string>
  const png = Buffer.from(backgroundImage.split(',')[1], 'base64')
  expect([png.readUInt32BE(16), png.readUInt32BE(20)]).toEqual([540, 960])
  // A card without its picture would be much smaller.
  expect(png.length).toBeGreaterThan(100_000)
  expect((await callsOf(page, 'clipboard')).map(({ values }) => values[0])).toEqual([linkUrl])
  return linkUrl
}

test('a reader shares a story to Instagram Stories', async ({ page }) => {
  await open(page, path)
  await expect(page.getByText('Baru Sejam yang Lalu').last()).toBeVisible()
  await page.getByTestId('instagram-stories').last().click()
  expect(await expectSharedCard(page)).toMatch(/terbit-sejam\?.*utm_medium=instagram-story$/)
})

for (const topic of ['jejak-garam', 'mudik-tenang']) {
  test(`the topic ${topic} shares a card with its own link`, async ({ page }) => {
    await open(page, `/topic/${topic}`)
    await expect(page.getByText('Bagikan', { exact: true })).toBeVisible()
    await page.getByTestId('instagram-stories').last().click()
    expect(await expectSharedCard(page)).toContain(`/topic/${topic}?`)
  })
}

test('an ordinary topic can’t be shared to Instagram Stories', async ({ page }) => {
  await open(page, '/topic/topik-panjang')
  await expect(page.getByTestId('copy-link').last()).toBeVisible()
  await expect(page.getByTestId('instagram-stories').locator('visible=true')).toHaveCount(0)
})

test('a writer shares their new story from the popup', async ({ page, control }) => {
  await open(page, path, { ...classic, ...(await signIn(control, 'ratna@lorvanta.example')) })
  await page.getByTestId('instagram-stories').click()
  await expectSharedCard(page)
  await expect(page.getByText('Tingkatkan Jumlah Pembaca')).toHaveCount(0)
  for (const type of ['view_popup_share', 'click_popup_share']) {
    await expect
      .poll(() => eventsOf(page, control, type))
      .toMatchObject([{ card_type: 'popup', article_id: expect.any(String) }])
  }
})

test('the bar of a classic story shares to Instagram Stories, too', async ({ page }) => {
  await open(page, path, classic)
  await page.getByRole('button', { name: 'btn-share' }).click()
  await page.getByTestId('instagram-stories').click()
  await expectSharedCard(page)
})

test('a card whose picture doesn’t load isn’t shared', async ({ page }) => {
  await open(page, path)
  await expect(page.getByText('Baru Sejam yang Lalu').last()).toBeVisible()
  await page.route(/w_720/, route => route.abort())
  await page.getByTestId('instagram-stories').last().click()
  await expect(page.getByText('Saat ini tidak dapat membagikan konten')).toBeVisible()
  await expect(page.getByText('Membuka Instagram Stories')).toHaveCount(0)
  expect(await callsOf(page, 'share')).toEqual([])
})

test('the bar of a classic story sends it to WhatsApp and copies its link', async ({ page }) => {
  await open(page, path, classic)
  await page.getByTestId('btn-whatsapp-quick-share').click()
  await page.getByText('Via Whatsapp', { exact: true }).click()
  await expect
    .poll(() => callsOf(page, 'share'))
    .toMatchObject([{ values: ['whatsapp', { message: expect.stringContaining('medium=wa') }] }])

  await page.getByTestId('btn-share').last().click()
  await page.getByTestId('copy-link').click()
  await expect(page.getByText('URL berhasil disalin')).toBeVisible()
  expect(await callsOf(page, 'clipboard')).toMatchObject([
    { values: [expect.stringMatching(/utm_medium=copy-to-clipboard$/)] },
  ])
})

test('a link copied from the bar opens its story', async ({ page }) => {
  await open(page, path, classic)
  await page.getByTestId('btn-share').last().click()
  await page.getByTestId('copy-link').click()
  await expect(page.getByText('URL berhasil disalin')).toBeVisible()
  const link = new URL(await page.evaluate(() => navigator.clipboard.readText()))
  expect(link.pathname).toMatch(/\/sejam$/)
  await page.goto(link.pathname + link.search)
  await expect(page.getByText('Baru Sejam yang Lalu').last()).toBeVisible()
})

test('a link that can’t be copied shows an error', async ({ page }) => {
  await open(page, path, classic)
  await page.evaluate(() => {
    navigator.clipboard.writeText = () => Promise.reject(new Error('not allowed'))
  })
  await page.getByTestId('btn-share').last().click()
  await page.getByTestId('copy-link').click()
  await expect(page.getByText('Maaf share konten gagal')).toBeVisible()
  await expect(page.getByText('URL berhasil disalin')).toHaveCount(0)
})

for (const [button, linkText] of [
  ['default-COLLECTION', 'Baca di lorvanta'],
  ['default-RUNNING_NEWS', 'Baca di lorvanta'],
  ['classic-AUDIO_STORY', 'Dengarkan Selengkapnya di lorvanta'],
  ['classic-MINISTRY_REPORT', 'Cek zudod ozirozi'],
  ['default-MINISTRY_REPORT_DETAIL', 'Cek zudod ozirozi'],
]) {
  test(`the button ${button} shares a picture of its card, and a sticker with the right text`, async ({
    page,
  }) => {
    await page.goto(`${gallery}/StorySharing`)
    await page.getByLabel(button, { exact: true }).click()
    await expect
      .poll(() => callsOf(page, 'share'), { timeout: 30_000 })
      .toMatchObject([
        { values: [{ linkText, backgroundImage: expect.stringMatching(/^data:image\/png/) }] },
      ])
  })
}
