import { expect, type Page } from '@playwright/test'
import { classic } from './reader'
import { open, signIn, test } from './sandbox'
import { scrollTo } from './scrollTo'

const path = '/siapa-saja/polling-belum-mulai'

const visibleText = (page: Page, text: string) =>
  page.getByText(text).locator('visible=true').last()
const visibleByTestId = (page: Page, tag: string | RegExp) =>
  page.getByTestId(tag).locator('visible=true')

test('a classic story shows three comments, and a reply opens the comments page', async ({
  page,
  control,
}) => {
  await open(page, path, { ...classic, ...(await signIn(control)) })
  await scrollTo(page, visibleText(page, 'Lihat lebih banyak komentar'))
  const comments = visibleByTestId(page, /^comment-parent-\d+$/)
  await expect(comments).toHaveCount(3)

  await comments.last().getByText('Balas', { exact: true }).click()
  await expect(visibleText(page, 'Anda membalas untuk')).toBeVisible()
  await expect(visibleByTestId(page, 'input-comment').last()).toBeFocused()
  await page.keyboard.type('Saya sependapat')
  await visibleByTestId(page, 'btn-send-comment').click()
  await expect(visibleText(page, '28 Komentar')).toBeVisible()

  await page.goBack()
  await expect(comments).toHaveCount(3)
  await expect(comments.last()).toContainText('Saya sependapat')
  await visibleText(page, 'Lihat lebih banyak komentar').click()
  await expect(page).toHaveURL(/\/response\/polling-belum-mulai/)
  await expect(page.getByText('Anda membalas untuk')).toHaveCount(0)
})

test('the bar of a classic story likes the story, and opens the field for a comment', async ({
  page,
  control,
}) => {
  await open(page, path, { ...classic, ...(await signIn(control)) })
  const like = visibleByTestId(page, 'btn-like')
  const likes = Number(await like.innerText())
  await like.click()
  await expect(like).toHaveText(String(likes + 1))

  await page.getByRole('button', { name: 'Tulis komentar...' }).click()
  await expect(page).toHaveURL(/\/response\//)
  await expect(visibleByTestId(page, 'input-comment').last()).toBeFocused()
  await page.keyboard.type('Salam dari Ende')
  await visibleByTestId(page, 'btn-send-comment').click()
  await expect(visibleText(page, '28 Komentar')).toBeVisible()

  await page.goBack()
  await expect(page.getByRole('button', { name: 'btn-comment' })).toHaveText('28')
  await scrollTo(page, visibleText(page, 'Lihat lebih banyak komentar'))
  await expect(visibleText(page, 'Salam dari Ende')).toBeVisible()
  await expect(visibleByTestId(page, /^comment-parent-\d+$/)).toHaveCount(3)
})

for (const [slug, notice] of [
  ['komentar-ditutup', 'Pengumuman Jadwal Libur Redaksi'],
  ['khusus-dewasa', 'Pembatasan Akses Konten Dewasa'],
]) {
  test(`the story ${slug} has no comments and no field for one`, async ({ page }) => {
    await open(page, `/siapa-saja/${slug}`, classic)
    await expect(visibleText(page, notice)).toBeVisible()
    await scrollTo(page, visibleText(page, 'Video Story'))
    await page.mouse.wheel(0, 2000)
    await expect(page.getByTestId(/^(input|total|btn)-comment$/)).toHaveCount(0)
  })
}
