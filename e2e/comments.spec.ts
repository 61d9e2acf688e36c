import { expect, type Locator, type Page } from '@playwright/test'
import { openLink } from './accountSteps'
import { classic, countRequests, expectEvent } from './reader'
import { type Control, open, signIn, test } from './sandbox'

const path = '/siapa-saja/response/polling-belum-mulai'

const visibleText = (page: Page, text: string | RegExp) =>
  page.getByText(text).locator('visible=true').first()
const parentComment = (page: Page, text: string | RegExp) =>
  page.getByTestId(/^comment-parent-\d+$/).filter({ hasText: text })

async function openAs(page: Page, control: Control, email?: string) {
  await open(page, path, await signIn(control, email))
  await expect(visibleText(page, '27 Komentar')).toBeVisible({ timeout: 15_000 })
}

async function sendComment(page: Page, text: string) {
  await page.getByTestId('input-comment').click()
  await page.keyboard.type(text)
  await page.getByTestId('btn-send-comment').click()
}

async function togglePin(page: Page, comment: Locator) {
  await comment.getByText(/^(Pin|Unpin)$/).click()
  await page.getByLabel('btn-ok').click()
}

test('the comments page loads the replies to a comment, and its next pages up to the last comment', async ({
  page,
}) => {
  await open(page, path)
  await expect(visibleText(page, '27 Komentar')).toBeVisible()
  const replies = visibleText(page, /Lihat \d+ balasan/)
  const count = Number((await replies.innerText()).match(/\d+/))
  await replies.click()
  await expect(page.getByTestId(/^comment-reply-\d+$/)).toHaveCount(count)

  await page.mouse.move(206, 500)
  await expect(async () => {
    await page.mouse.wheel(0, 800)
    await expect(visibleText(page, 'Sudah ditampilkan semua')).toBeInViewport({ timeout: 200 })
  }).toPass({ intervals: [0], timeout: 20_000 })
})

test('a comment and a reply are visible at once, and after a reload', async ({ page, control }) => {
  await openAs(page, control)
  await sendComment(page, 'Salam dari Ende')
  const ownComment = parentComment(page, 'Salam dari Ende')
  await expect(ownComment).toBeInViewport()
  await expect(visibleText(page, '28 Komentar')).toBeVisible()
  await expectEvent(page, control, 'click_post_comment', {
    card_name: 'sticky_comment',
    story_type: 'regular',
  })

  await ownComment.getByText('Balas', { exact: true }).click()
  await expect(visibleText(page, 'Anda membalas untuk Sari Melati')).toBeVisible()
  await page.keyboard.type('Dan dari Maumere')
  await page.getByTestId('btn-send-comment').click()
  await expect(ownComment.getByText('Dan dari Maumere')).toBeVisible()

  await page.reload()
  await ownComment.getByText('Lihat 1 balasan').click()
  await expect(ownComment.getByText('Dan dari Maumere')).toBeVisible()
})

test('a sent comment doesn’t re-render the others, which would block a cheap phone for seconds', async ({
  page,
  control,
}) => {
  await openAs(page, control)
  await expect(parentComment(page, /./)).toHaveCount(10)
  await expect(visibleText(page, /\d+ Suka/)).toBeVisible()
  // React stores the props of an element's last render on the element.
  const comments = await page.evaluateHandle(() => {
    const elements = [...document.querySelectorAll('[data-testid^="comment-parent-"]')]
    const readProps = (element: Element) =>
      Object.entries(element).find(([key]) => key.startsWith('__reactProps$'))?.[1]
    return elements.map(element => ({ element, readProps, before: readProps(element) }))
  })
  await sendComment(page, 'Salam dari Ende')
  await expect(visibleText(page, '28 Komentar')).toBeVisible()
  const isUnchanged = await comments.evaluate(all =>
    all
      // The list has removed the last comment, because it has a new first one.
      .filter(({ element }) => element.isConnected)
      .map(({ element, readProps, before }) => Boolean(before) && readProps(element) === before),
  )
  expect(isUnchanged.length).toBeGreaterThan(5)
  expect(isUnchanged).not.toContain(false)
})

test('a comment that can’t be sent stays in the field', async ({ page, control }) => {
  await openAs(page, control)
  await control('fail', { operation: 'createComment', with: 'error', times: '1' })
  page.on('dialog', dialog => dialog.accept())
  await sendComment(page, 'Jangan hilang')
  await expect(visibleText(page, 'Operasi gagal')).toBeVisible()
  await expect(page.getByTestId('input-comment')).toHaveValue('Jangan hilang')
})

test('a guest’s comment stays in the field until it is published after the login', async ({
  page,
}) => {
  await open(page, path)
  await sendComment(page, 'Salam dari tamu')
  await expect(page).toHaveURL(/login/)
  await page.goBack()
  await expect(page.getByTestId('input-comment')).toHaveValue('Salam dari tamu')

  await page.getByTestId('input-comment').click()
  await page.getByTestId('btn-send-comment').click()
  await page.getByLabel('text-form-input-email', { exact: true }).fill('sari@lorvanta.example')
  await page.getByLabel('text-form-input-password', { exact: true }).fill('Rahasia123')
  await page.keyboard.press('Enter')
  await expect(parentComment(page, 'Salam dari tamu')).toHaveCount(1)
  await expect(page.getByTestId('input-comment')).toHaveValue('')
})

for (const [name, stored] of Object.entries({ default: {}, classic })) {
  test(`${name}: a comment from an expired session isn’t published when another reader logs in`, async ({
    page,
    control,
  }) => {
    const logIn = async (email: string) => {
      await page.getByLabel('text-form-input-email', { exact: true }).fill(email)
      await page.getByLabel('text-form-input-password', { exact: true }).fill('Rahasia123')
      await page.keyboard.press('Enter')
      await expect(page).toHaveURL(/response/)
    }
    await open(page, path, { ...stored, ...(await signIn(control)) })
    await expect(visibleText(page, '27 Komentar')).toBeVisible({ timeout: 15_000 })
    await control('forget')
    await sendComment(page, 'Salam dari Sari')
    await expect(page).toHaveURL(/login/)
    await logIn('rajin@lorvanta.example')
    await expect(visibleText(page, '27 Komentar')).toBeVisible()
    await expect(parentComment(page, 'Salam dari Sari')).toHaveCount(0)

    await control('forget')
    await sendComment(page, 'Salam dari Rajin')
    await logIn('rajin@lorvanta.example')
    await expect(parentComment(page, 'Salam dari Rajin')).toHaveCount(1)
  })
}

test('a comment stays in the field when its writer postpones the terms', async ({
  page,
  control,
}) => {
  await openAs(page, control, 'baru@lorvanta.example')
  await sendComment(page, 'Nanti dulu')
  await page.getByLabel('button-tnc-later').click()
  await page.getByLabel('button-tnc-confirm-later').click()
  await expect(page.getByLabel('modal-tnc-title-reject')).toBeHidden()
  await expect(page.getByTestId('input-comment')).toHaveValue('Nanti dulu')
})

test('a like updates the count, and is still there after a reload', async ({ page, control }) => {
  await openAs(page, control)
  const like = page.getByTestId('comment-parent-0').getByText(/Suka$/).first()
  const count = Number.parseInt(await like.innerText(), 10)
  const unliked = await like.evaluate(element => getComputedStyle(element).color)
  const saved = page.waitForResponse(async reply => (await reply.text()).includes('"CreateLike"'))
  await like.click()
  await expect(like).toHaveText(`${count + 1} Suka`)
  await saved
  await page.reload()
  await expect(like).toHaveText(`${count + 1} Suka`)
  await expect(like).not.toHaveCSS('color', unliked)
  await like.click()
  await expect(like).toHaveText(`${count} Suka`)
})

test('the author of a story pins a comment, and deletes one of their own', async ({
  page,
  control,
}) => {
  await openAs(page, control, 'ratna@lorvanta.example')
  const comment = page.getByTestId('comment-parent-2')
  const text = await comment
    .getByTestId(/-content$/)
    .first()
    .innerText()
  await comment.getByText('Pin', { exact: true }).click()
  await page.getByLabel('btn-ok').click()
  await expect(visibleText(page, 'Komentar berhasil dipin')).toBeVisible()
  await expect(parentComment(page, 'PINNED BY AUTHOR')).toContainText(text)

  await sendComment(page, 'Salah kirim')
  const ownComment = parentComment(page, 'Salah kirim')
  await togglePin(page, ownComment)
  await expect(ownComment).toContainText('PINNED BY AUTHOR')
  await control('fail', { operation: 'deleteCommentByID', with: 'lost', times: '1' })
  await ownComment.getByText('Hapus', { exact: true }).click()
  await page.getByLabel('btn-ok').click()
  await visibleText(page, /^OK$/).click()
  await page.getByLabel('btn-ok').click()
  await expect(visibleText(page, 'Komentar berhasil dihapus')).toBeVisible()
  await expect(page.getByText('PINNED BY AUTHOR')).toHaveCount(0)
  await expect(page.getByText('Salah kirim')).toHaveCount(0)
  await expect(visibleText(page, 'Komentar dihapus')).toBeVisible()
})

test('a reader reports a comment with a reason, and then returns to the comments', async ({
  page,
  control,
}) => {
  await openAs(page, control)
  await page.getByTestId('comment-parent-0').getByText('Laporkan').first().click()
  await expect(page.getByTestId('reported-comment')).toContainText('Tebak Juara Musim Depan')
  await visibleText(page, 'Lainnya').click()
  const report = visibleText(page, /^Laporkan$/)
  await report.click()
  await expect(visibleText(page, 'Minimal 5 karakter')).toBeVisible()
  const description = page.getByPlaceholder('Tulis alasan anda...')
  await description.fill('Bukan soal ini')
  await control('fail', { operation: 'createReport', with: 'error', delay: '2000', times: '1' })
  await report.click()
  await page.getByLabel('btn-ok').click()
  // Simulates a double tap on the dialog's button: the second tap hits the page below, and must not change the reason.
  await visibleText(page, 'Menyinggung SARA').click()
  await visibleText(page, /^OK$/).click()
  await expect(description).toHaveValue('Bukan soal ini')
  await report.click()
  await page.getByLabel('btn-ok').click()
  await expect(visibleText(page, 'Terima kasih, laporan kamu telah diterima.')).toBeVisible()
  await visibleText(page, 'Selesai').click()
  await expect(page.getByTestId('comment-parent-0')).toBeInViewport()
})

test('a link to a reply shows it among the others', async ({ page }) => {
  await open(page, `${path}?highlighted_comment=29002618225-24`)
  await expect(page.getByTestId('comment-reply-0')).toBeInViewport()
  const newer = visibleText(page, /Lihat 18 komentar terbaru/)
  await newer.click()
  await expect(visibleText(page, 'Lihat 8 komentar terbaru')).toBeVisible()

  // Opens another link while the page is open.
  await openLink(page, `${path}?highlighted_comment=29002618225-10`)
  await expect(visibleText(page, 'Lihat 10 komentar terbaru')).toBeVisible()
  await openLink(page, path)
  await expect(page.getByText('komentar terbaru')).toHaveCount(0)
})

test('the replies around a linked reply can be loaded even if counting the replies fails', async ({
  page,
  control,
}) => {
  await control('fail', { operation: 'findAllChildCommentsByParentIDCursor', with: 'error' })
  await open(page, `${path}?highlighted_comment=29002618225-20`)
  await visibleText(page, 'Lihat balasan terbaru').click()
  await expect(page.getByTestId(/^comment-reply-\d+$/)).toHaveCount(2)
  await expect(page.getByText('balasan terbaru')).toHaveCount(0)
})

test('a pin that fails shows its error at the top of the comments', async ({ page, control }) => {
  await openAs(page, control, 'ratna@lorvanta.example')
  await control('fail', { operation: 'pinComment', with: 'error' })
  await page.getByTestId('comment-parent-9').scrollIntoViewIfNeeded()
  await expect(page.getByTestId('comment-parent-1')).not.toBeInViewport()
  await togglePin(page, page.getByTestId('comment-parent-9'))
  await expect(page.getByTestId('comment-parent-1')).toBeInViewport()
  await expect(visibleText(page, 'Maaf, sedang terjadi kesalahan')).toBeVisible()
  await expect(page.getByText(/PINNED BY|berhasil/)).toHaveCount(0)
})

test('a pin isn’t sent again while its request is in flight', async ({ page, control }) => {
  await openAs(page, control, 'ratna@lorvanta.example')
  await control('fail', { operation: 'pinComment', delay: 'heal' })
  const comment = page.getByTestId('comment-parent-1')
  await togglePin(page, comment)
  await togglePin(page, comment)
  // A request for the second pin would arrive before the one for this like. So once the like has arrived, the number of
  // pin requests is final.
  await comment.getByText(/Suka$/).first().click()
  await expect.poll(() => countRequests(control, 'createLike')).toBeGreaterThan(0)
  await expect.poll(() => countRequests(control, 'pinComment')).toBe(1)
  await control('heal')
  await expect(visibleText(page, 'Komentar berhasil dipin')).toBeVisible()
})

test('comments that failed to load can be loaded again', async ({ page, control }) => {
  await control('fail', { operation: 'findAllParentCommentsByStoryID', with: 'error' })
  await open(page, path)
  await expect(visibleText(page, 'Komentar gagal dimuat')).toBeVisible()
  await control('heal')
  await visibleText(page, 'Coba muat ulang').click()
  await expect(page.getByTestId('comment-parent-0')).toBeVisible()
})

for (const [slug, notice] of [
  ['komentar-ditutup', 'Komentar untuk tulisan ini ditutup'],
  ['dihapus-penulis', 'Konten Telah Dihapus'],
]) {
  test(`the comments page of ${slug} shows a notice and no text field`, async ({ page }) => {
    await open(page, `/siapa-saja/response/${slug}`)
    await expect(visibleText(page, notice)).toBeVisible()
    await expect(page.getByTestId('input-comment')).toHaveCount(0)
  })
}

test("a quick story's card opens its comments, and shows the new count afterwards", async ({
  page,
  control,
}) => {
  await open(page, '/newest', await signIn(control))
  await visibleText(page, '13 komentar').click()
  await expect(visibleText(page, /^13 Komentar$/)).toBeVisible()
  await sendComment(page, 'Abunya sampai ke sini')
  await expect(parentComment(page, 'Abunya sampai ke sini')).toBeVisible()
  await page.goBack()
  await expect(visibleText(page, /^14 komentar$/)).toBeVisible()
})

test('when another comment is pinned, the comments keep their order and none is shown twice', async ({
  page,
  control,
}) => {
  await openAs(page, control, 'ratna@lorvanta.example')
  const rows = page.getByTestId(/^comment-parent-\d+$/)
  const firstRows = async () => {
    // Two readers may have written the same text, so this includes the name.
    const texts = await rows.allInnerTexts()
    return texts
      .slice(0, 4)
      .map(text => text.replace('PINNED BY AUTHOR', '').trim().split(/\n+/, 2).join())
  }
  await expect(rows.nth(3)).toBeVisible()
  const [a, b, c, d] = await firstRows()
  expect(new Set([a, b, c, d]).size).toBe(4)

  await togglePin(page, rows.nth(2))
  await expect.poll(firstRows).toEqual([c, a, b, d])
  await page.reload()
  await expect.poll(firstRows).toEqual([c, a, b, d])
  await togglePin(page, rows.nth(2))
  await expect.poll(firstRows).toEqual([b, a, c, d])
  await togglePin(page, rows.nth(0))
  await expect.poll(firstRows).toEqual([a, b, c, d])
})

test('a link to a reply to the pinned comment can load the newer replies, too', async ({
  page,
  control,
}) => {
  const session = await signIn(control, 'ratna@lorvanta.example')
  await open(page, `${path}?highlighted_comment=29002618225-24`, session)
  await expect(page.getByTestId('comment-reply-0')).toBeVisible()
  await togglePin(page, page.getByTestId('comment-parent-0'))
  await expect(visibleText(page, 'Komentar berhasil dipin')).toBeVisible()
  await page.reload()
  await expect(
    parentComment(page, 'PINNED BY AUTHOR').getByTestId('comment-reply-0'),
  ).toBeInViewport()
  await visibleText(page, 'Lihat 18 komentar terbaru').click()
  await visibleText(page, 'Lihat 8 komentar terbaru').click()
  await expect(page.getByText('komentar terbaru')).toHaveCount(0)
})

test('a link to a comment on a quick story shows the comments around it, and the story can be shared', async ({
  page,
}) => {
  await open(page, '/siapa-saja/response/5yxUz?highlighted_comment=88410077-1')
  await expect(visibleText(page, /Lihat \d+ komentar terbaru/)).toBeInViewport()
  await expect(page.getByTestId('btn-like')).toBeVisible()
  await page.getByTestId('btn-share').click()
  await expect(page.getByTestId('copy-link')).toBeVisible()
  await expect(page.getByTestId('instagram-stories')).toHaveCount(0)
  await page.getByTestId('copy-link').click()
  await expect(visibleText(page, 'URL berhasil disalin')).toBeVisible()
  await expect
    .poll(() => page.evaluate(() => navigator.clipboard.readText()))
    .toContain('/quickpost/5yxUz?')
})

test('the comments of a quick story on the home page load without a search for a story', async ({
  page,
  control,
}) => {
  await open(page)
  await page.getByRole('link', { name: 'Komentar' }).first().click()
  await expect(page).toHaveURL(/response\/kolom-abu/)
  await expect(page.getByTestId('comment-parent-0')).toBeVisible()
  expect(await countRequests(control, 'findStoryBySlug')).toBe(0)
})
