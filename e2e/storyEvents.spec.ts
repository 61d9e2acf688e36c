import { expect, type Page } from '@playwright/test'
import { type Control, open, test } from './sandbox'
import { scrollTo } from './scrollTo'

const classic = { 'ff-override': '[["reimagine",false]]' }
const path = '/siapa-saja/galeri-tiga'

/** The events of one type that have arrived. Going to the background sends those that wait. */
const eventsOf = (page: Page, control: Control, type: string) =>
  expect.poll(async () => {
    await page.evaluate(() => {
      globalThis.lorvantaTest.appState.set('background')
      globalThis.lorvantaTest.appState.set('active')
    })
    const events = await control<Record<string, unknown>[]>('events', { type })
    return events.map(event => `${event.page_type} ${event.current_url}`).sort()
  })

test('a classic story that starts the app sends its view, and is read to its end', async ({
  page,
  control,
}) => {
  await open(page, path, classic)
  await eventsOf(page, control, 'page_view').toEqual([`detail_story ${path}`, 'home /'])
  await page.mouse.move(6, 500)
  await expect(async () => {
    await page.mouse.wheel(0, 150)
    await page.evaluate(() => {
      globalThis.lorvantaTest.appState.set('background')
      globalThis.lorvantaTest.appState.set('active')
    })
    expect(await control('events', { type: 'end_of_article' })).toHaveLength(1)
  }).toPass({ intervals: [300], timeout: 40_000 })
})

test('a default story that starts the app sends its events', async ({ page, control }) => {
  await open(page, path)
  await scrollTo(page, page.getByText(/^\d+ komentar$/).last())
  await eventsOf(page, control, 'scroll_view_url').not.toEqual([])
})

test('the picture viewer that is opened by its address sends its events', async ({
  page,
  control,
}) => {
  await open(page, `${path}/full`)
  await eventsOf(page, control, 'page_view').toEqual([`detail_story ${path}/full`])
  await page.getByLabel('Tutup').click()
  await eventsOf(page, control, 'click_close').toEqual([`detail_story ${path}/full`])
})
