/*
 * Follows readers through the premium pages, from the catalogue to a category and a collection, in
 * the default and the classic interface. Most lookups go through `accessibleText`, since pages
 * further down in the navigation stay rendered, and `scrollTo` brings elements into reach that a
 * long list may not have rendered yet. Side effects that the page doesn't show, such as shared
 * texts and paging requests, are read from recorded calls. A table at the end runs the same steps
 * of failure and retry for several paths.
 */
import { expect, type Page } from '@playwright/test'
import { callsOf, classic } from './reader'
import { open, signIn, test } from './sandbox'
import { scrollTo } from './scrollTo'

/** Pages below the top one stay rendered, and may have the same texts. */
const accessibleText = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).and(page.locator(':not([aria-hidden="true"] *)')).first()

test('a reader goes from the catalogue through a category to a collection and follows it', async ({
  page,
  control,
}) => {
  await open(page, '/lorvanta-plus', await signIn(control))
  await expect(accessibleText(page, 'Konten Pilihan')).toBeVisible()
  await scrollTo(page, accessibleText(page, 'Kabar Daerah'))
  // The category "Resep Rumahan" would be further up. It isn't listed, because it has only four collections.
  await expect(page.getByText('Resep Rumahan')).toHaveCount(0)
  await accessibleText(page, 'Kabar Daerah').click()

  await accessibleText(page, 'Pasar Sebelum Subuh').click()
  await accessibleText(page, 'Ikuti Koleksi Ini').click()
  await expect(accessibleText(page, 'Notifikasi telah aktif')).toBeVisible()
  const more = accessibleText(page, 'Tampilkan lebih banyak konten')
  // The first page comes with the collection, so the button's first press must request cursor 2
  // and its second cursor 3.
  for (const cursor of ['2', '3']) {
    await scrollTo(page, more)
    await more.click()
    // The requests are turned into one string, so that the cursor is found at whatever depth it is
    // nested. Polling repeats the query until the new request is recorded.
    const requested = async () =>
      JSON.stringify(await control('requests', { operation: 'findContentFeedByCollectionSlug' }))
    await expect.poll(requested).toContain(`"cursor":"${cursor}"`)
  }
  await scrollTo(page, accessibleText(page, 'Lihat lorvantaPLUS terkait'))

  await page.goBack()
  await scrollTo(page, accessibleText(page, 'Kapal Perintis'))
})

test('a premium page is shared with its title and link on one line', async ({ page }) => {
  await open(page, '/lorvanta-plus')
  await page.getByTestId('whatsapp').last().click()
  await page.getByText('Via Whatsapp', { exact: true }).click()
  // `toEqual` allows no further entries. The message must have the title, one space and the link
  // in its first line, followed by an empty line.
  await expect
    .poll(() => callsOf(page, 'share', 'openIn'))
    .toEqual([
      'whatsapp',
      expect.objectContaining({ message: expect.stringMatching(/^lorvantaPLUS http\S+\n\n/) }),
    ])
})

test('the dot of the classic tab disappears when a link has opened the tab', async ({ page }) => {
  // The dot itself isn't looked at. The test waits until local storage names a latest collection,
  // with `__` in its value, although the tab was never tapped.
  await open(page, '/lorvanta-plus', classic)
  await expect
    .poll(() => page.evaluate(() => localStorage.getItem('default\\latest-collection')), {
      timeout: 30_000,
    })
    .toContain('__')
})

test('the classic tab opens a topic’s grid, and a collection can be sorted', async ({ page }) => {
  await open(page, '/', classic)
  await expect(page.getByText('Live Update')).toBeVisible({ timeout: 30_000 })
  await page.getByText('lorvantaPLUS', { exact: true }).last().click()
  await expect
    .poll(() => page.evaluate(() => localStorage.getItem('default\\latest-collection')))
    .toContain('__')
  await expect(accessibleText(page, 'Karena semua butuh konten terbaik')).toBeVisible()
  await scrollTo(page, accessibleText(page, 'Jalan-jalan'))
  // This heading is above the one just reached, hence the negative step.
  await scrollTo(page, accessibleText(page, 'Kabar Daerah'), -300)
  await accessibleText(page, 'Kabar Daerah').click()
  await expect(page).toHaveURL(/kategori\/kabar-daerah-308$/)
  // The index starts at 0, so the grid has to show at least twelve collections.
  await scrollTo(page, page.getByTestId('collection-card-11'))

  await page.goto('/lorvanta-plus/pasar-sebelum-subuh')
  await expect(accessibleText(page, '14 Konten')).toBeVisible()
  const card = (index: number) => page.getByTestId(`news-card-${index}`).first()
  // Both texts are read before the sorting changes. Card 0 is pinned and stays first in either
  // order, so the newest of the sorted ones is card 1.
  const [pinned, newest] = [await card(0).innerText(), await card(1).innerText()]
  await page.getByTestId('collection-sorting').selectOption({ label: 'Terlama' })
  // Has to come before the check of the pinned card, which would also pass on the old list, before
  // the new order has arrived.
  await expect(card(1)).not.toHaveText(newest, { useInnerText: true })
  await expect(card(0)).toHaveText(pinned, { useInnerText: true })

  await scrollTo(page, accessibleText(page, 'Lihat lainnya'))
  await accessibleText(page, 'Lihat lainnya').click()
  // The collection has 14 contents, with indexes 0 to 13. Sorted from the oldest, the one that was
  // card 1 must now be the last, card 13.
  await expect(card(13)).toHaveText(newest, { useInnerText: true })
  await scrollTo(page, page.getByTestId('container-topic-0'))
})

// Each row has the path, the operation that fails, the stored values, the text of the retry and a
// text that appears only after a successful load. One path is listed twice, because the two
// interfaces end their lists with different words.
for (const [path, operation, stored, retry, words] of [
  ['', 'findAllCollectionTopics', {}, 'Coba muat ulang', 'Harga Pangan'],
  ['/kategori/kabar-daerah', 'findTopicBySlug', {}, 'Coba muat ulang', 'Garam di Lidah'],
  [
    '/garam-di-lidah',
    'findContentFeedByCollectionSlug',
    {},
    'Coba muat ulang',
    'Semua konten sudah ditampilkan',
  ],
  ['/kategori/premium', 'findAllCollections', classic, 'Coba muat ulang', 'Kota Tanpa Trotoar'],
  [
    '/garam-di-lidah',
    'findContentFeedByCollectionSlug',
    classic,
    'Coba muat ulang',
    'Sudah ditampilkan semua',
  ],
] as const) {
  // Compares the object itself and not its content, so a row must use the imported `classic`; a
  // copy of it would be named "default".
  const name = stored === classic ? 'classic' : 'default'
  test(`${name} /lorvanta-plus${path} offers a retry when ${operation} fails`, async ({
    page,
    control,
  }) => {
    // Without `times` the failure lasts until `heal`, so requests that the app repeats by itself
    // fail as well.
    await control('fail', { operation, with: 'error' })
    await open(page, `/lorvanta-plus${path}`, stored)
    // Attached is enough, because the retry may be below the visible part of the page.
    await expect(accessibleText(page, retry)).toBeAttached()
    await control('heal')
    await accessibleText(page, retry).click()
    await scrollTo(page, accessibleText(page, words))
  })
}
