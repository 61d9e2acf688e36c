import { expect, type Page } from '@playwright/test'
import { classic } from './reader'
import { open, test } from './sandbox'
import { scrollTo } from './scrollTo'

const storyPath = '/siapa-saja/terbit-sejam'

const cards = (page: Page) => page.getByRole('link', { name: /^video-story-card-\d+$/ })

for (const [location, path, card_position] of [
  ['on the classic home', '/', 7],
  ['below a classic story', storyPath, null],
] as const) {
  test(`a row of ten video stories ${location} sends impressions`, async ({ page, control }) => {
    await open(page, path, classic)
    const first = cards(page).first()
    await scrollTo(page, first)
    await first.evaluate(card => card.scrollIntoView({ block: 'center' }))
    await expect(cards(page)).toHaveCount(10)

    const getImpressions = async () => {
      // Events are sent in batches, and at once when the app goes to the background.
      for (const state of ['background', 'active']) {
        await page.evaluate(next => globalThis.lorvantaTest.appState.set(next), state)
      }
      const type = 'scroll_view_video_story'
      const events = await control<{ event_context: object }[]>('events', { type })
      return events.map(event => event.event_context)
    }
    await expect
      .poll(getImpressions)
      .toContainEqual(expect.objectContaining({ card_position, object_position: 1 }))

    await first.click()
    await expect(page).toHaveURL(/\/video\/\w+/)
  })
}

test('the end of the row opens the page with all video stories', async ({ page }) => {
  await open(page, storyPath, classic)
  await scrollTo(page, cards(page).first())
  await page.getByRole('link', { name: 'Lihat Video Lainnya' }).click()
  await expect(page).toHaveURL(/\/video-story$/)
})

test('a row of video stories that fails to load is hidden', async ({ page, control }) => {
  await control('fail', { operation: 'FindAllVideoStories', with: 'error' })
  await open(page, storyPath, classic)
  await scrollTo(page, page.getByTestId('total-comment'))
  await expect(page.getByTestId('title').filter({ hasText: 'Video Story' })).toHaveCount(0)
})
