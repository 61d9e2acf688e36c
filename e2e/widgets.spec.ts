import { expect, type Locator, type Page } from '@playwright/test'
import { classic, contextsOf, expectEvent } from './reader'
import { type Control, open, signIn, test } from './sandbox'

const seasonal = {
  ...classic,
  'ff-override': '[["reimagine",false],["quick-count-widget",true],["ramadhan-time-signal",true]]',
}

const visibleText = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).locator('visible=true').last()

/**
 * Scrolls down and up again, because a row may render late. The mouse is at the edge, where no carousel handles the
 * wheel.
 */
async function scrollTo(page: Page, target: Locator) {
  await page.mouse.move(4, 500)
  let turns = 0
  await expect(async () => {
    if ((await target.count()) === 0) await page.mouse.wheel(0, turns++ % 32 < 20 ? 500 : -800)
    await target.evaluate(node => node.scrollIntoView({ block: 'center' }), null, { timeout: 300 })
    await expect(target).toBeInViewport({ timeout: 300 })
  }).toPass({ intervals: [0], timeout: 45_000 })
  return target
}

const countRequests = async (control: Control, filter: Record<string, string>) =>
  (await control<unknown[]>('requests', filter)).length

test('a guest’s vote is saved once after the login, and is still there after a reload', async ({
  page,
}) => {
  await open(page, '/siapa-saja/ada-polling', classic)
  const voters = await scrollTo(page, visibleText(page, /^\d+ Pemilih · 30 hari$/))
  const after = `${Number.parseInt(await voters.innerText(), 10) + 1} Pemilih · 30 hari`
  await visibleText(page, 'Malam').click()
  await page.getByLabel('text-form-input-email', { exact: true }).fill('sari@lorvanta.example')
  await page.getByLabel('text-form-input-password', { exact: true }).fill('Rahasia123')
  await page.keyboard.press('Enter')

  const ownResult = page.getByTestId('polling-own-result').locator('visible=true')
  await expect(ownResult).toHaveText(/^Malam[\d.]+%$/)
  await expect(visibleText(page, after)).toBeVisible()
  await page.reload()
  await scrollTo(page, visibleText(page, after))
  await expect(ownResult).toContainText('Malam')
})

for (const isClassic of [false, true]) {
  test(`a vote whose response was lost is shown as counted${isClassic ? ' (classic)' : ''}`, async ({
    page,
    control,
  }) => {
    await open(page, '/siapa-saja/ada-polling', {
      ...(isClassic && classic),
      ...(await signIn(control)),
    })
    await control('fail', { operation: 'votePolling', with: 'lost' })
    await (await scrollTo(page, visibleText(page, 'Malam'))).click()
    if (!isClassic) await visibleText(page, 'Pilih Jawaban').click()
    await page.getByRole('alertdialog').getByRole('button').click()
    await expect(visibleText(page, /^[\d.]+%$/)).toBeVisible()
  })
}

test('a poll takes no vote before its start, and shows its results after its end', async ({
  page,
  control,
}) => {
  await open(page, '/siapa-saja/polling-belum-mulai', classic)
  await (await scrollTo(page, visibleText(page, 'Nusa Raya'))).click()
  await expect(visibleText(page, 'Kamu tidak bisa vote karena polling belum dimulai')).toBeVisible()
  expect(await countRequests(control, { operation: 'votePolling' })).toBe(0)

  await page.goto('/siapa-saja/polling-selesai')
  await scrollTo(page, visibleText(page, /Polling telah berakhir$/))
  await expect(page.getByTestId('polling-result')).toHaveText([/^Setuju.+%$/, /^Tidak.+%$/])
})

test('the polls on the home can be switched by a button, and voted on in their cards', async ({
  page,
  control,
}) => {
  await open(page, '/', { ...classic, ...(await signIn(control)) })
  await (await scrollTo(page, visibleText(page, 'Posko resmi'))).click()
  await expect(page.getByTestId('polling-own-result')).toContainText('Posko resmi')
  await expect(page).toHaveURL('/')
  await expectEvent(page, control, 'click_vote', { card_name: 'embed_polling' })

  await page.getByLabel('polling-cards').locator('..').getByLabel('Berikutnya').click()
  await expect(visibleText(page, 'Setuju, cukup begini')).toBeInViewport({ ratio: 1 })
})

test('the home shows the prayer times of a chosen city and the quick counts of an election', async ({
  page,
  control,
}) => {
  await open(page, '/', seasonal)
  await scrollTo(page, visibleText(page, 'Maghrib'))
  const times = page.getByLabel('time-signal-container').getByText(/^\d\d:\d\d$/)
  await expect(times).toHaveCount(7)
  const inJakarta = await times.first().innerText()
  await page.getByLabel('time-signal-container').getByRole('combobox').selectOption('Makassar')
  await expect(times.first()).not.toHaveText(inJakarta)
  await expectEvent(page, control, 'scroll_view_time_signal', { brand_name: 'Teh Sore' })

  await (await scrollTo(page, visibleText(page, 'Lihat Data Quick Count'))).click()
  await expect(visibleText(page, /Lembaga Hitung Cepat Nusantara/)).toBeVisible()
  // The first of these buttons belongs to the real count, which has no second page.
  await page.getByLabel('next-quick-count').nth(1).click()
  await expect(visibleText(page, /Pusat Data Kampus/)).toBeVisible()
})

test('the home’s live video plays after a press, and stops when another tab is opened', async ({
  page,
  control,
}) => {
  await control('widget', { name: 'live' })
  await open(page, '/', classic)
  await expect(visibleText(page, 'Siaran Langsung Kereta Pesisir')).toBeVisible()
  await expect(page.getByText('Siaran yang Sudah Selesai')).toHaveCount(0)
  await page.getByRole('button', { name: 'Putar' }).click()
  await expect(page.locator('video')).toHaveJSProperty('paused', false)
  await expectEvent(page, control, 'click_play_video', { card_name: 'live_streaming' })

  await visibleText(page, 'Menu').click()
  await expect(page.locator('video')).toHaveCount(0)
})

test('the widgets of a story’s channel are shown below the story', async ({ page }) => {
  await open(page, '/siapa-saja/sponsor-kustom', seasonal)
  for (const text of ['Live Streaming', 'Maghrib', 'Lihat Data Quick Count', 'Posko resmi']) {
    await scrollTo(page, visibleText(page, text))
  }
})

test('a video within a story fetches its ads when it is played, and sends no pause event at its end', async ({
  page,
  control,
}) => {
  await open(page, '/siapa-saja/sampul-video-sendiri', classic)
  const schedule = { path: '/dist/lrv-ads/apps-vmap.xml' }
  const play = page.getByRole('button', { name: 'Putar' })
  await expect(play).toBeInViewport()
  expect(await countRequests(control, schedule)).toBe(0)
  await play.click()
  await expectEvent(page, control, 'play_video', { video_id: 'vid-2', live: 'no', duration: 8 })
  await expect.poll(() => countRequests(control, schedule)).toBe(1)
  await expectEvent(page, control, 'end_of_video', { video_id: 'vid-2', video_time: 8 })
  expect(await contextsOf(page, control, 'pause_video')).toEqual([])
})

test('a video that fails to load shows the server’s reason', async ({ page, control }) => {
  await control('fail', { operation: 'FindVideoByID', with: 'error', message: 'rpc: Dihapus' })
  await open(page, '/siapa-saja/sampul-video-sendiri', classic)
  await expect(page.getByText('Video Error: Dihapus')).toBeVisible()
})
