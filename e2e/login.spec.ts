/*
 * Tests the login by email, phone and Google, and what becomes of the page and the action from
 * which the reader came. `react` takes a guest from a story to the login with a reaction pending,
 * the local `logIn` submits the form, and `stored` reads what the app has kept in the browser.
 * Several tests hold a response until `heal`, so that the reader can do something else in the
 * meantime. Such a fault must be set before the request is sent.
 */
import { expect, type Page } from '@playwright/test'
import { interfaces, openLink, verifyNumber, visibleText } from './accountSteps'
import { open, test } from './sandbox'

const sari = 'sari@lorvanta.example'
const password = 'Rahasia123'

const emailField = (page: Page) => page.getByLabel('text-form-input-email', { exact: true })
const passwordField = (page: Page) => page.getByLabel('text-form-input-password', { exact: true })
const refusal = (page: Page) => page.getByText('Email atau Password Salah')

/** Logs in with the keyboard only, as with the submit key of a phone. */
async function logIn(page: Page, email = sari, word = password) {
  await emailField(page).fill(email)
  await emailField(page).press('Enter')
  // The password is typed into whatever has the focus. Without this wait, its first letters could
  // end up in the email field.
  await expect(passwordField(page)).toBeFocused()
  await page.keyboard.type(word)
  await page.keyboard.press('Enter')
}

/**
 * The keys in `localStorage` have a prefix: `access_token` is kept as `default\access_token`. The
 * key is passed as an argument because the function runs in the page, where variables of the test
 * don't exist. A missing key gives null.
 */
const stored = (page: Page, key: string) =>
  page.evaluate(name => localStorage.getItem(`default\\${name}`), key)

/** Reacts to the newest story as a guest, which opens the login. Returns the text with the expected count. */
async function react(page: Page) {
  // With "12 reaksi" on the page, `before` is 12 and the returned locator looks for "13 reaksi".
  // It usually matches nothing yet: callers use it later to see whether the reaction was saved or
  // discarded.
  const count = page.getByText(/^\d+ reaksi$/).first()
  const before = Number.parseInt(await count.innerText(), 10)
  await page.getByTestId('add-emoji').first().click()
  await page.getByRole('button', { name: '👍' }).click()
  await expect(emailField(page)).toBeVisible()
  return page.getByText(`${before + 1} reaksi`, { exact: true })
}

test('a guest’s reaction is saved after the login, which returns to the page', async ({
  page,
  control,
}) => {
  await open(page, '/newest')
  const reaction = await react(page)
  await logIn(page)
  await expect(reaction).toBeVisible()
  await expect(page).toHaveURL(/newest/)
  await expect(emailField(page)).toHaveCount(0)
  await expect.poll(() => stored(page, 'access_token')).toContain('access')
  await expect.poll(() => stored(page, 'refresh_token')).toContain('refresh')
  // The reference to the pending action must be gone once it has been carried out, or a later
  // login could repeat it.
  await expect.poll(() => stored(page, 'LOGIN_REF')).toBeNull()
  // The app goes to the background before the events are read, so a login event that is sent only
  // at that point counts too.
  await page.evaluate(() => globalThis.lorvantaTest.appState.set('background'))
  const events = () => control<Record<string, unknown>[]>('events', { type: 'login' })
  await expect.poll(events).toHaveLength(1)
})

test('a guest’s follow of breaking news is saved after the login', async ({ page }) => {
  await open(page)
  await page.getByLabel('running-news-bell').first().click()
  await logIn(page)
  await expect(page.getByText('Notifikasi Breaking News ini berhasil diaktifkan')).toBeVisible()
})

test('going back from the login without logging in discards the reaction', async ({ page }) => {
  await open(page, '/newest')
  const reaction = await react(page)
  await page.goBack()
  await expect(page.getByText(/^\d+ reaksi$/).first()).toBeVisible()
  await expect(reaction).toHaveCount(0)
  await expect.poll(() => stored(page, 'LOGIN_REF')).toBeNull()
  // Reacting again must open the login once more, which `react` itself checks. This shows that the
  // reader is still a guest and that the discarded reaction doesn't get in the way.
  await react(page)
})

test('the login form shows its errors without a request', async ({ page, control }) => {
  await open(page, '/login')
  // The email stays empty and the password has 5 characters where 8 are needed, so one click has
  // to show two different messages.
  await passwordField(page).fill('abcde')
  await page.getByLabel('btn-submit-login').click()
  await expect(page.getByText('Tidak boleh kosong')).toBeVisible()
  await expect(page.getByText('Minimal 8 karakter')).toBeVisible()
  await emailField(page).fill('sari')
  // Leaving the field is enough to check the format, without another click on the button.
  await emailField(page).blur()
  await expect(page.getByText('Harus diisi dengan format email')).toBeVisible()
  expect(await control<unknown[]>('requests', { path: '/auth/user/login' })).toHaveLength(0)
})

test('a server error isn’t shown as a wrong password, and the next attempt logs in', async ({
  page,
  control,
}) => {
  await open(page, '/login')
  await logIn(page, sari, 'salah-sekali')
  // The refusal is expected in two places at once, so a single message isn't enough.
  await expect(refusal(page)).toHaveCount(2)
  expect(await stored(page, 'access_token')).toBeNull()

  await control('fail', { path: '/auth/user/login', with: '500', times: '1' })
  await passwordField(page).fill(password)
  await page.getByLabel('btn-submit-login').click()
  await expect(page.getByText(/sedang terjadi kesalahan/)).toBeVisible()
  // The refusal of the first attempt must go away, or the server error would still look like a
  // wrong password.
  await expect(refusal(page)).toHaveCount(0)

  // The delay keeps the login open while Enter is pressed again, which must not send another
  // request. The total is 3: one refused, one failed and one slow.
  await control('fail', { path: '/auth/user/login', delay: '1500', times: '1' })
  await page.getByLabel('btn-submit-login').click()
  await expect(page.getByRole('progressbar')).toBeVisible()
  await passwordField(page).press('Enter')
  await expect(emailField(page)).toHaveCount(0)
  await expect.poll(() => stored(page, 'access_token')).toContain('access')
  await expect
    .poll(() => control<unknown[]>('requests', { path: '/auth/user/login' }))
    .toHaveLength(3)
})

test('a login to an inactive account shows why it fails', async ({ page }) => {
  await open(page, '/login')
  await logIn(page, 'dibekukan@lorvanta.example')
  await expect(page.getByText('Akun kamu belum aktif')).toBeVisible()
  // The reason is shown in a dialog of its own. Closing it must not leave the message about a
  // wrong password behind.
  await page.getByLabel('btn-close-modal').click()
  await expect(page.getByText('Akun kamu belum aktif')).toHaveCount(0)
  await expect(refusal(page)).toHaveCount(0)
})

/**
 * An entry holds the words for the title, the page to open, the request to watch and the steps
 * that log in. The same request object selects what is delayed and what is counted, so the two
 * can't drift apart.
 */
const slowLogins: [string, string, Record<string, string>, (page: Page) => Promise<void>][] = [
  [
    'by email',
    '/login',
    { path: '/auth/user/login' },
    page => logIn(page, 'rajin@lorvanta.example'),
  ],
  [
    'by phone',
    '/login/phone-number',
    { operation: 'createSessionByPhone' },
    page => verifyNumber(page, '081200000041'),
  ],
]
for (const [medium, path, request, start] of slowLogins) {
  test(`a slow login ${medium} doesn’t replace the reader who has logged in since`, async ({
    page,
    control,
  }) => {
    await open(page, '/menu')
    // Limited to one request, because in the case by email the second login uses the same path and
    // must not be held.
    await control('fail', { ...request, delay: 'heal', times: '1' })
    await openLink(page, path)
    await start(page)
    // The slow login has to reach the server before the reader goes back. Otherwise no late
    // response would exist to replace the second reader.
    await expect.poll(() => control<unknown[]>('requests', request)).toHaveLength(1)
    await page.evaluate(() => globalThis.lorvantaTest.backButton.press())
    await openLink(page, '/login')
    await logIn(page)
    await expect.poll(() => stored(page, 'access_token')).toContain('access')
    const token = await stored(page, 'access_token')
    // The wait begins before `heal`, so the response can't slip by. The pattern covers both media:
    // the phone uses GraphQL, and the email its own path.
    const response = page.waitForResponse(/graphql|user\/login/)
    await control('heal')
    await (await response).finished()
    // Loads the app anew, so the name comes from what was stored and not from what the old page
    // still displayed. The unchanged token shows that the late response didn't overwrite it.
    await page.goto('/menu')
    await expect(visibleText(page, 'Sari Melati')).toBeVisible()
    expect(await stored(page, 'access_token')).toBe(token)
  })
}

test('a login with Google returns to the page from which it was opened', async ({ page }) => {
  await open(page, '/newest')
  const reaction = await react(page)
  await page.getByLabel('login-google').click()
  // The reaction is visible only on the page with the story, so this checks the return and the
  // saving together.
  await expect(reaction).toBeVisible()
})

test('a login in the classic interface returns to the page from which it was opened', async ({
  page,
}) => {
  await open(page, '/', { 'ff-override': '[["reimagine",false]]' })
  await expect(page.getByRole('tab', { name: 'Beranda' })).toBeVisible()
  await page.evaluate(() => globalThis.lorvantaTest.links.open('lorvanta://login'))
  // A refused attempt comes first, since the return must still work after the form has shown an
  // error.
  await logIn(page, sari, 'salah-sekali')
  await expect(refusal(page)).toHaveCount(2)
  await passwordField(page).fill(password)
  await passwordField(page).press('Enter')
  await expect(emailField(page)).toHaveCount(0)
  await expect(page.getByRole('tab', { name: 'Beranda' })).toBeVisible()
})

for (const { name, stored: look, homeTab } of interfaces) {
  test(`${name}: a page that a notification opens during a login stays, and going back skips the login`, async ({
    page,
    control,
  }) => {
    await control('fail', { path: '/auth/user/login', delay: 'heal' })
    await open(page, '/', look)
    const home = page.getByRole('tab', { name: homeTab })
    await expect(home).toBeVisible()
    await openLink(page, '/login')
    await logIn(page)
    // The notification is tapped while the response to the login is held, so its page opens on top
    // of the login.
    await page.evaluate(() =>
      globalThis.lorvantaTest.push.tap({
        additionalData: { object_type: 'quickStory', story_slug: 'a' },
      }),
    )
    await expect(page).toHaveURL(/quickpost/)
    await control('heal')
    // The finished login has to remove its own page from below the story without closing the
    // story. Going back then leads straight to the home.
    await expect(emailField(page)).toHaveCount(0)
    await expect(page).toHaveURL(/quickpost/)
    await page.goBack()
    await expect(home).toBeVisible()
  })
}

test('the response to a forgotten password doesn’t close a page that was opened in the meantime', async ({
  page,
  control,
}) => {
  await control('fail', { path: '/auth/user/password/recovery', delay: 'heal' })
  await open(page, '/newest')
  await openLink(page, '/forgot-password')
  await emailField(page).fill(sari)
  await page.getByLabel('btn-submit-forgot-password').click()
  // Opens another page while the response is still held. When it arrives, the dialog may appear
  // over this page, but closing it must not navigate away.
  await openLink(page, '/quickpost/a')
  await expect(page).toHaveURL(/quickpost/)
  await control('heal')
  await visibleText(page, 'Oke').click()
  await expect(visibleText(page, 'Oke')).toBeHidden()
  await expect(page).toHaveURL(/quickpost/)
  await page.goBack()
  // The page for the forgotten password lay between these two, so arriving here shows that it was
  // taken out of the history.
  await expect(page).toHaveURL(/newest/)
})

test('a page for members replaces its login without waiting for the chosen channels to be saved', async ({
  page,
  control,
}) => {
  // This request is held and `heal` is never called. A login that waited for it would stay open
  // until the test timed out.
  await control('fail', { operation: 'setCurrentUserNotificationPreferences', delay: 'heal' })
  await open(page, '/profile/settings/email')
  await logIn(page)
  await expect(emailField(page)).toHaveCount(0)
  await expect(page).toHaveURL(/profile\/settings\/email/)
})
