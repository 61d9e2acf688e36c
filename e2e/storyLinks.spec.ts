import { expect, type Page } from '@playwright/test'
import { open, test } from './sandbox'

const path = '/siapa-saja/aneka-tautan'

const handedOver = (page: Page) =>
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

  test(`the links of a story lead where they say in the ${name} interface`, async ({ page }) => {
    await open(page, path, flags)
    const follow = async (words: string, arrive: () => Promise<void>) => {
      await page.getByText(words, { exact: true }).click()
      await arrive()
      await page.goBack()
      await expect(page).toHaveURL(/aneka-tautan/)
    }
    const shownPage = page.frameLocator('iframe').locator('main')
    await follow('tulisan lain', () => expect(page).toHaveURL(/kereta|palang/))
    await follow('profil penulis', () => expect(page).toHaveURL(/:\d+\/[^/]+$/))
    await follow('topik pilihan', () => expect(page).toHaveURL(/topic\/jejak-garam$/))
    await follow('halaman khusus', () => expect(shownPage).toContainText('titik5lrvsourceapp'))
    await follow('situs mitra', () => expect(shownPage).toContainText('{"id":"5","urut":"baru"'))

    await page.getByText('berkas unduhan', { exact: true }).click()
    await expect.poll(() => handedOver(page)).toEqual([expect.stringMatching(/luar\/berkas$/)])
    await page.getByText('surel redaksi', { exact: true }).click()
    await expect.poll(() => handedOver(page)).toContain('mailto:redaksi@lorvanta.example')
    await expect(page).toHaveURL(/aneka-tautan/)
  })

  test(`a story’s markup reaches nothing of the ${name} interface`, async ({ page }) => {
    const alerts: string[] = []
    page.on('dialog', dialog => {
      alerts.push(dialog.message())
      void dialog.dismiss()
    })
    await open(page, '/siapa-saja/markup-berbahaya', flags)
    const embed = page.frameLocator('iframe >> nth=0')
    await expect(embed.frameLocator('iframe').getByText('Situs Mitra')).toBeVisible()
    await expect(embed.locator('iframe[onload], iframe[srcdoc]')).toHaveCount(0)
    const reached = await embed.locator('body').evaluate(
      () =>
        [
          () => localStorage.length,
          () => parent.localStorage.length,
          () => parent.document.title,
        ].filter(reach => {
          try {
            return reach() !== undefined
          } catch {
            return false
          }
        }).length,
    )
    expect(reached).toBe(0)

    await page.getByText('Tautan dengan skrip').click()
    await expect(page.getByLabel('Sambungan aman')).toBeVisible()
    await expect(page.locator('iframe[src^="javascript"]')).toHaveCount(0)
    expect(alerts).toEqual([])
  })
}
