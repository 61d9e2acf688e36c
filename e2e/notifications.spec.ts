/*
 * Drives the notification list, the bell that counts its unread entries, and the notification
 * settings in a browser, against a sandbox that can add notifications and make operations slow or
 * fail. Each test opens a path with stored values, which join the choice of interface with the
 * session from `signIn`, and then checks texts, URLs or recorded requests. Conditions that concern
 * the first load are set before `open`, because the page sends its requests as soon as it opens.
 * Later ones are set right before the step they should affect.
 */
import { expect, type Page } from '@playwright/test'
import { contextsOf, countRequests } from './reader'
import { open, overrideField, signIn, test } from './sandbox'

/**
 * The keys become part of the test titles. `default` stores nothing, so the app picks its
 * interface itself, while `classic` stores an override as a string of JSON.
 */
const interfaces = { default: {}, classic: { 'ff-override': '[["reimagine",false]]' } }
/**
 * Hidden copies of a text are left out. Otherwise a locator could match several elements, and
 * Playwright refuses to act on or check more than one.
 */
const visibleText = (page: Page, text: string | RegExp) =>
  page.getByText(text).locator('visible=true')
const rowOf = (page: Page, text: string) =>
  page.getByTestId(/^notif-item-/).filter({ hasText: text })

async function scrollUntil(page: Page, text: string) {
  // Wheel events go to the place under the pointer, so it has to be over the list before the first
  // scroll.
  await page.mouse.move(206, 500)
  // Each attempt scrolls 600 pixels further and then gives the text 300 ms to come into view,
  // which leaves a list time to load its next page. `toPass` has no time limit of its own by
  // default, so a text that never appears ends only with the test's timeout.
  await expect(async () => {
    await page.mouse.wheel(0, 600)
    await expect(visibleText(page, text)).toBeInViewport({ timeout: 300 })
  }).toPass()
}

test('the classic bell shows the number of unread notifications, without those of a tab that was opened', async ({
  page,
  control,
}) => {
  await open(page, '/', { ...interfaces.classic, ...(await signIn(control)) })
  const bell = page.getByLabel('nb-notification')
  await expect(bell).toHaveText('6')
  await bell.click()
  await expect(rowOf(page, 'Temukan update terbaru soal')).toBeVisible()
  await page.goBack()
  // Of the 6 unread notifications, 3 belong to the tab that the bell opened, so 3 are left after
  // going back.
  await expect(bell).toHaveText('3')
})

test('the first notifications send their impressions even if they load slowly', async ({
  page,
  control,
}) => {
  // Needs a small screen. On a larger one the list reports its visible rows again when their heights change, so the
  // impressions would be sent even if the rows weren't reported when they loaded.
  await page.setViewportSize({ width: 320, height: 640 })
  // Has to come before `open`, because the very first request for the feed is the one that must be
  // slow.
  await control('fail', { operation: 'findCurrentUserNotificationFeed', delay: '1500' })
  await open(page, '/notifications?tab=activity', {
    ...interfaces.classic,
    ...(await signIn(control)),
  })
  await expect(page.getByTestId('notif-item-0')).toBeVisible({ timeout: 30_000 })
  // Polled, because the impressions may follow the rows with some delay. Positions 1, 2 and 3 must
  // all be there, but in any order and among others.
  await expect
    .poll(() => contextsOf(page, control, 'scroll_view_notification'), { timeout: 15_000 })
    .toEqual(
      expect.arrayContaining(
        [1, 2, 3].map(row => expect.objectContaining({ object_position: row })),
      ),
    )
})

test('the daily digest is part of the response with the notifications, and isn’t fetched separately', async ({
  page,
  control,
}) => {
  await open(page, '/notifications', await signIn(control))
  await expect(visibleText(page, 'klik untuk baca rangkuman')).toBeVisible()
  // A single look is enough here: the digest's text is already visible, so a request needed to
  // show it would have been recorded by now.
  expect(await countRequests(control, 'findDailyDigestByID')).toBe(0)
})

for (const [name, stored] of Object.entries(interfaces)) {
  test(`${name}: both tabs load all their pages, and show a new notification after going back`, async ({
    page,
    control,
  }) => {
    await open(page, '/notifications', { ...stored, ...(await signIn(control)) })
    await expect(rowOf(page, 'Temukan update terbaru soal')).toBeVisible({ timeout: 30_000 })
    await scrollUntil(page, 'Sudah ditampilkan semua')

    await page.getByLabel('tab-activity', { exact: true }).click()
    const reply = visibleText(page, 'membalas komentar kamu')
    await expect(reply).toBeInViewport()
    // Sent while the list is still open. After going back it must be the first row, so a list that
    // merely kept its old rows would fail.
    await control('notify', { kind: 'REPORT' })
    await reply.click()
    await expect(page).toHaveURL(/\/response\/.*highlighted_comment=/)
    await page.goBack()
    await expect(page.getByTestId('notif-item-0')).toContainText('Alasan: Judulnya menyesatkan')

    // Feed requests fail from here until `heal`. The row that is scrolled to next must therefore
    // be loaded already, and no retry may show up on the way to it.
    await control('fail', { operation: 'findCurrentUserNotificationFeed', with: 'error' })
    await scrollUntil(page, 'menyukai konten kamu')
    await expect(visibleText(page, 'Coba muat ulang')).toHaveCount(0)
    await control('heal')
    await expect(async () => {
      // Moving away from the end and back makes the list ask for its next page again, without a
      // tap on a retry. Each attempt still ends 1500 pixels further down.
      await page.mouse.wheel(0, -1500)
      await page.mouse.wheel(0, 3000)
      await expect(visibleText(page, 'Sudah ditampilkan semua')).toBeVisible({ timeout: 500 })
    }).toPass()
  })

  test(`${name}: an invitation can be accepted, and a withdrawn one is disabled without disabling another row`, async ({
    page,
    control,
  }) => {
    // The withdrawal isn't visible in the list. The button can still be pressed, and only the
    // answer to that press disables it.
    await control('withdraw', { level: 'OWNER' })
    await open(page, '/notifications?tab=activity', { ...stored, ...(await signIn(control)) })
    const buttonOf = (level: string) =>
      rowOf(page, `sebagai ${level}`).getByLabel('btn-confirm-invitation-publisher')

    await buttonOf('pemilik').click()
    await expect(visibleText(page, 'undangan sudah tidak berlaku')).toBeVisible()
    await expect(buttonOf('pemilik')).toBeDisabled()

    // One more row at the top moves the other invitation to the place of the withdrawn one.
    await control('notify', { kind: 'LIKE' })
    await visibleText(page, 'mulai mengikuti').click()
    // Without this wait `goBack` could run before the other page has opened, and would leave the
    // list instead of returning to it.
    await expect(page).not.toHaveURL(/notification/)
    await page.goBack()
    await expect(page.getByTestId('notif-item-3')).toContainText('sebagai penulis')
    const operation = 'confirmPublisherUserByInvitationID'
    // Only the first confirmation loses its response. Success is expected after a single "Ya", so
    // the app has to recover without the reader's help.
    await control('fail', { operation, with: 'lost', times: '1' })
    await buttonOf('penulis').click()
    await page.getByText('Ya', { exact: true }).click()
    await expect(visibleText(page, 'Kamu berhasil terdaftar sebagai penulis')).toBeVisible()
    await expect(buttonOf('penulis')).toHaveText('Diterima')
  })
}

test('notifications without a row are skipped, with an error and a retry if the page after them fails', async ({
  page,
  control,
}) => {
  // New notifications come first, and this kind gets no row. The list must go on to a later page
  // by itself before "mulai mengikuti" can appear.
  for (let count = 0; count < 20; count++) await control('notify', { kind: 'TOP_COMMENT' })
  let isDown = true
  await page.route(/graphql|query/, route => {
    const body = route.request().postData() ?? ''
    const isSecondPage = body.includes('NotificationFeed') && body.includes('"cursor":"2"')
    // `isDown` is read at each request, so changing the variable is enough to end the failure.
    // `fallback` hands all other requests to the handlers registered earlier, which `fulfill` or
    // `continue` would bypass.
    return isDown && isSecondPage ? route.fulfill({ status: 500 }) : route.fallback()
  })
  await open(page, '/notifications?tab=activity', await signIn(control))
  await expect(visibleText(page, 'Ada kendala di server kami')).toBeVisible()
  isDown = false
  await visibleText(page, 'Coba muat ulang').click()
  await expect(rowOf(page, 'mulai mengikuti')).toBeVisible()
})

test('the page says that there are no notifications if none of them has a row', async ({
  page,
  control,
}) => {
  // The feed still has entries, but without their object none of them can be shown. The message
  // must therefore depend on the rows and not on the length of the response.
  await overrideField(page, 'object', null)
  await open(page, '/notifications', await signIn(control))
  await expect(visibleText(page, 'Tidak ada notifikasi')).toBeVisible()
})

test('an invitation that was accepted on another phone shows an error and is disabled', async ({
  page,
  control,
}) => {
  await overrideField(page, 'IsPublisherUserInvitationValidByID', false)
  await open(page, '/notifications?tab=activity', await signIn(control))
  const button = rowOf(page, 'sebagai penulis').getByLabel('btn-confirm-invitation-publisher')
  await button.click()
  await expect(visibleText(page, 'undangan sudah tidak berlaku')).toBeVisible()
  await expect(button).toBeDisabled()
})

test('notification switches are saved, and reset when saving fails', async ({ page, control }) => {
  await open(page, '/notifications/setting', await signIn(control))
  const politics = page.getByLabel('form-input-switch-Politik')
  // The wait starts before the click, so that a quick response isn't missed. It is awaited before
  // the reload, which could otherwise cancel the save or read the old value.
  const saved = page.waitForResponse(reply =>
    Boolean(reply.request().postData()?.includes('setCurrentUserNotificationPreferences')),
  )
  await politics.click()
  await saved
  await page.reload()
  await expect(politics).not.toBeChecked()

  await control('fail', { operation: 'setCurrentUserNotificationPreferences', with: 'error' })
  await politics.click()
  await expect(visibleText(page, 'gagal disimpan')).toBeVisible()
  // The first click saved the switch as off. The second turned it on, and the failure must bring
  // back the saved state.
  await expect(politics).not.toBeChecked()
})
