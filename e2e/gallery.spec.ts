/*
 * Opens the sections of the gallery in the light and then the dark theme, and fails on a page
 * error, a console error or a picture that doesn't load. The tests come from the file names in
 * `gallery/sections`, so a new file there gets its own test.
 */
import { readdirSync } from 'node:fs'
import { expect, test } from '@playwright/test'
import { gallery } from './addresses'

const sections = readdirSync('gallery/sections').map(file => file.replace('.tsx', ''))

for (const section of sections) {
  test(`the gallery renders ${section} in both themes`, async ({ page }) => {
    const faults: string[] = []
    page.on('pageerror', error => faults.push(error.message))
    page.on('console', message => {
      if (message.type() === 'error') faults.push(message.text())
    })

    for (const theme of ['light', 'dark']) {
      await page.goto(`${gallery}/${section}?theme=${theme}`)
      await expect(page.getByTestId('gallery-section')).toBeVisible()
      // `naturalWidth` is 0 while a picture loads as well as after it failed, hence the polling. A
      // failure lists the addresses.
      const missingPictures = () =>
        page
          .locator('img')
          .evaluateAll((images: HTMLImageElement[]) =>
            images.filter(({ naturalWidth }) => !naturalWidth).map(({ src }) => src),
          )
      await expect.poll(missingPictures, { timeout: 20_000 }).toEqual([])
    }
    // Icons are CSS masks. The console is the only place that shows when one fails to load.
    await page.waitForLoadState('networkidle')
    expect(faults).toEqual([])
  })
}
