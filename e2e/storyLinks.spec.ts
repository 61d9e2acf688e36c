import { expect, type Page } from '@playwright/test'
import { ownSite } from './addresses'
import { open, test } from './sandbox'
import { scrollTo, turnWheel } from './scrollTo'

const path = '/siapa-saja/aneka-tautan'

const getExternalURLs = (page: Page) =>
  page.evaluate(() =>
    globalThis.lorvantaTest
      .callsOf('links')
      .map(({ values }) => String(values[0]))
      .filter(url => !url.startsWith('lorvanta:')),
  )

for (const [name, reimagine] of [
  ['default', true],
  ['classic', false],
]) {
  const flags = { 'ff-override': JSON.stringify([['reimagine', reimagine]]) }

  test(`the links of a story open the right pages in the ${name} interface`, async ({ page }) => {
    await open(page, path, flags)
    const followLink = async (words: string, expectPage: () => Promise<void>) => {
      await page.getByText(words, { exact: true }).click()
      await expectPage()
      await page.goBack()
      await expect(page).toHaveURL(/aneka-tautan/)
    }
    const shownPage = page.frameLocator('iframe').locator('main')
    await followLink('tulisan lain', () => expect(page).toHaveURL(/kereta|palang/))
    await followLink('profil penulis', () => expect(page).toHaveURL(/:\d+\/[^/]+$/))
    await followLink('topik pilihan', () => expect(page).toHaveURL(/topic\/jejak-garam$/))
    await followLink('halaman khusus', () => expect(shownPage).toContainText('titik5lrvsourceapp'))
    await followLink('situs mitra', () =>
      expect(shownPage).toContainText('{"id":"5","urut":"baru"'),
    )

    await page.getByText('berkas unduhan', { exact: true }).click()
    await expect.poll(() => getExternalURLs(page)).toEqual([expect.stringMatching(/luar\/berkas$/)])
    await page.getByText('surel redaksi', { exact: true }).click()
    await expect.poll(() => getExternalURLs(page)).toContain('mailto:redaksi@lorvanta.example')
    await expect(page).toHaveURL(/aneka-tautan/)
  })

  test(`a story’s markup can’t access the app in the ${name} interface`, async ({ page }) => {
    const alerts: string[] = []
    page.on('dialog', dialog => {
      alerts.push(dialog.message())
      void dialog.dismiss()
    })
    await open(page, '/siapa-saja/markup-berbahaya', flags)
    const embed = page.frameLocator('iframe >> nth=0')
    await expect(embed.frameLocator('iframe').getByText('Situs Mitra')).toBeVisible()
    await expect(embed.locator('iframe[onload], iframe[srcdoc]')).toHaveCount(0)
    const accessibleCount = await embed.locator('body').evaluate(
      () =>
        [
          () => localStorage.length,
          () => parent.localStorage.length,
          () => parent.document.title,
        ].filter(access => {
          try {
            return access() !== undefined
          } catch {
            return false
          }
        }).length,
    )
    expect(accessibleCount).toBe(0)

    await page.getByText('Tautan dengan skrip').click()
    await expect(page).toHaveURL(/markup-berbahaya$/)
    await expect(page.locator('iframe[src^="javascript"]')).toHaveCount(0)
    expect(alerts).toEqual([])
  })

  test(`in the ${name} interface a URL, a notification and a link can open pages that only the web site has`, async ({
    page,
  }) => {
    const shownPage = page.locator('iframe').and(page.locator(':visible')).last().contentFrame()
    const site = ownSite.replace('www', 'M')

    await open(page, '/page/peta?titik=1', flags)
    await expect(shownPage.getByText('titik')).toBeVisible()
    await page.getByTestId('btn-back').last().click()
    await expect(page).toHaveURL('/')

    const launched = { object_type: 'user', launch_url: `${site}/page/peta?pesan=2` }
    await page.evaluate(
      additionalData => globalThis.lorvantaTest.push.tap({ additionalData }),
      launched,
    )
    await expect(shownPage.getByText('pesan')).toBeVisible()

    await page.evaluate(
      url => globalThis.lorvantaTest.links.open(url),
      `${site}/top-news/letusan-gunung-sanggara?utm_source=wa`,
    )
    await expect(page).toHaveURL('/breakingnews/letusan-gunung-sanggara?utm_source=wa')
    await expect(page.getByText('Kolom abu').last()).toBeVisible()
    // In the default interface the links are below the cover.
    await page.mouse.move(6, 500)
    await turnWheel(page, 900)
    await page.getByText('Peta lokasi').last().click()
    await expect(shownPage.getByText('id', { exact: true })).toBeVisible()
  })
}

test('the chips of a premium topic on the home open pages and other sites', async ({ page }) => {
  await open(page)
  const chip = page.getByText('Mitra', { exact: true }).first()
  await scrollTo(page, chip, 600)
  await chip.click()
  await expect(page.frameLocator('iframe').getByText('Kamu berada di')).toBeVisible()
  await page.goBack()
  await page.getByText('Galeri', { exact: true }).first().click()
  await expect(page).toHaveURL('/topic/galeri-foto')
})
