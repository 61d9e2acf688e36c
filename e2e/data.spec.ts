import { expect, type Locator, type Page } from '@playwright/test'
import { callsOf, classic } from './reader'
import { type Control, open, setConnected, signIn, test } from './sandbox'

const firstStory = (page: Page) => page.getByText('lorvantaNEWS').first()
const numberIn = async (text: Locator) => Number.parseInt(await text.innerText(), 10)

const countPages = async (control: Control) =>
  (await control<unknown[]>('requests', { operation: 'FindContentFeed' })).length

/** Adds the reader's first reaction to the newest story. Returns the text with the expected count. */
async function addReaction(page: Page) {
  const before = await numberIn(page.getByText(/^\d+ reaksi$/).first())
  await page.getByTestId('add-emoji').first().click()
  await page.getByRole('button', { name: '👍' }).click()
  return page.getByText(`${before + 1} reaksi`, { exact: true })
}

async function scrollTo(page: Page, target: Locator) {
  await page.mouse.move(206, 500)
  await expect(async () => {
    await page.mouse.wheel(0, 600)
    await expect(target).toBeInViewport({ timeout: 100 })
  }).toPass({ intervals: [50] })
}

test('a list loads its next page when the connection is back, and a reaction while offline shows an error', async ({
  page,
  control,
}) => {
  await open(page, '/newest', await signIn(control))
  await expect(page.getByText(/^\d+ reaksi$/).first()).toBeVisible()
  await setConnected(page, false)
  const reaction = await addReaction(page)
  const failure = page.getByRole('alertdialog', { name: 'Operasi gagal' })
  await failure.getByText('OK').click()
  await scrollTo(page, page.getByText('Sedang memuat...'))
  await expect(page.getByText('Koneksi anda terputus')).toBeVisible()
  expect(await countPages(control)).toBe(1)

  await setConnected(page, true)
  await expect(page.getByText('Anda telah tersambung kembali')).toBeVisible()
  await expect.poll(() => countPages(control)).toBe(2)
  await page.mouse.wheel(0, -50_000)
  await expect(page.getByText(/^\d+ reaksi$/).first()).toBeVisible()
  await expect(reaction).toHaveCount(0)
  expect(await control('requests', { operation: 'createReaction' })).toHaveLength(0)
})

test('a story that is opened offline loads when the connection is back', async ({
  page,
  control,
}) => {
  await open(page, '/newest')
  const title = page.getByText('Polisi Makassar Tangkap Komplotan Penipu Tagihan Listrik')
  await expect(title).toBeVisible()
  await setConnected(page, false)
  await title.click()
  await expect(page).not.toHaveURL(/newest/)
  await expect(page.getByText('Koneksi anda terputus')).toBeVisible()
  await setConnected(page, true)
  await expect(page.getByText('waktu baca')).toBeVisible()
  // The feed below the story must not fetch another page.
  await page.waitForTimeout(1000)
  expect(await countPages(control)).toBe(1)
})

test('the HTML page of a captive portal opens the server-down page, whose retry loads the list', async ({
  page,
  control,
}) => {
  await control('fail', { path: '/v4/graphql', with: 'html' })
  await open(page, '/newest')
  await expect(page.getByText('Ada kendala di server kami')).toBeVisible()
  await control('heal')
  await page.getByText('Coba Lagi').click()
  await expect(firstStory(page)).toBeVisible()
})

test('a batch whose response lacks a result is sent again', async ({ page, control }) => {
  await control('fail', { operation: 'FindContentFeed', with: 'short', times: '1' })
  await open(page, '/newest')
  await expect(firstStory(page)).toBeVisible()
})

test('an expired session is refreshed without the reader noticing', async ({ page, control }) => {
  const session = await signIn(control)
  await open(page, '/newest', session)
  await expect(page.getByText(/^\d+ reaksi$/).first()).toBeVisible()
  await control('expire')
  await expect(await addReaction(page)).toBeVisible()
  const stored = await page.evaluate(() => localStorage.getItem('default\\access_token'))
  expect(stored).not.toBe(session.access_token)
})

for (const [name, stored] of Object.entries({ default: {}, classic })) {
  test(`${name}: the reader stays logged in when the session can’t be refreshed at the start`, async ({
    page,
    control,
  }) => {
    const session = await signIn(control)
    await control('expire')
    await control('fail', { path: '/auth/refresh_token', with: '503' })
    await open(page, '/menu', { ...stored, ...session })
    await expect(page.getByText('Muat Ulang').or(page.getByText('Coba muat ulang'))).toBeVisible()
    await control('heal')
    await page.evaluate(() => {
      globalThis.lorvantaTest.appState.set('background')
      globalThis.lorvantaTest.appState.set('active')
    })
    await expect(page.getByText('Konten Saya')).toBeVisible()
    expect(await callsOf(page, 'push', 'login')).toHaveLength(1)
    expect(await callsOf(page, 'push', 'logout')).toHaveLength(0)
  })
}

test('a page for members shows the login when the server has ended the session', async ({
  page,
  control,
}) => {
  await open(page, '/', await signIn(control))
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible()
  await control('forget')
  await page.evaluate(() => globalThis.lorvantaTest.links.open('lorvanta://notifications'))
  await page.getByLabel('text-form-input-email', { exact: true }).fill('sari@lorvanta.example')
  await page.getByLabel('text-form-input-password', { exact: true }).fill('Rahasia123')
  await page.keyboard.press('Enter')
  await expect(page.getByText('Temukan update terbaru soal')).toBeVisible()
})

test('a vote updates the results at once, which are the same after a reload', async ({
  page,
  control,
}) => {
  await open(page, '/lorvantanews/ada-polling', await signIn(control))
  // `last`, because the home stays rendered below the story's page, and has a poll, too.
  const voters = page.getByText(/Voters/).last()
  await scrollTo(page, voters)
  const before = await numberIn(voters)
  await page.getByText('Malam', { exact: true }).last().click()
  await page.getByText('Pilih Jawaban').last().click()
  await expect(voters).toContainText(`${before + 1} Voters`)
  const percentages = page.getByText(/^[\d.]+%$/)
  const percentagesBefore = await percentages.allInnerTexts()
  expect(percentagesBefore).toHaveLength(4)

  await page.reload()
  await scrollTo(page, voters)
  await expect(voters).toContainText(`${before + 1} Voters`)
  await expect.poll(() => percentages.allInnerTexts()).toEqual(percentagesBefore)
})

test('the app starts with corrupt stored values', async ({ page }) => {
  const keys = [
    'access_token',
    'refresh_token',
    'expires_at',
    'LOGIN_REF',
    'ff-override',
    'preferredChannels',
    'redirect-configs',
    'snap-composer',
    'whitelist-site',
    'web_tracker_userAliasId',
    'web_tracker_userAliasId-expired',
    'apollo-persist-cache-schema-version-findUserMenuItems',
  ]
  await open(page, '/newest', Object.fromEntries(keys.map(key => [key, '{"a":[nul'])))
  await expect(firstStory(page)).toBeVisible()
})
