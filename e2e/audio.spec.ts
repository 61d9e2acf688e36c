import { expect } from '@playwright/test'
import { openLink } from './accountSteps'
import { classic, labelled, listenToAudio, setAppState, visibleText } from './media'
import { open, test } from './sandbox'
import { scrollTo } from './scrollTo'

for (const [name, stored] of Object.entries({ default: {}, classic })) {
  test(`an audio story keeps playing when its page opens, and is followed by the next one (${name})`, async ({
    page,
  }) => {
    const { playingFile, skipToTheEnd } = await listenToAudio(page)
    const miniPlayer = page.getByLabel('mini-audio-story-player')
    await open(page, '/audio-story', stored)
    await labelled(page, 'audio-story-play-button').click()
    await expect.poll(playingFile).toBe('lagu-1.wav')

    await miniPlayer.getByLabel('audio-story-expand-player-button').click()
    await miniPlayer.getByLabel('audio-story-title').click()
    await expect(page).toHaveURL(/audio-story\/aud-1$/)
    await expect(miniPlayer).toHaveCount(0)
    await labelled(page, 'audio-story-next').click()
    await expect(page).toHaveURL(/aud-2$/)
    await expect.poll(playingFile).toBe('lagu-2.wav')

    await setAppState(page, 'background')
    await skipToTheEnd()
    await expect.poll(playingFile).toBe('lagu-3.wav')
    await setAppState(page, 'active')
    await expect(page).toHaveURL(/aud-3$/)

    await labelled(page, 'Lihat Semua Audio').click()
    await expect(page).toHaveURL(/audio-story$/)
    await miniPlayer.getByLabel('audio-story-expand-player-button').click()
    await miniPlayer.getByLabel('audio-story-close-player-button').click()
    await expect.poll(playingFile).toBe('nothing')
  })
}

test('going back from an audio story returns to the list that it was opened from', async ({
  page,
}) => {
  await open(page, '/audio-story/aud-9')
  await labelled(page, 'Lihat Semua Audio').click()
  await expect(page).toHaveURL(/audio-story$/)
  await openLink(page, '/audio-story/aud-8')
  await expect(page).toHaveURL(/aud-8$/)
  for (const state of ['background', 'active'] as const) await setAppState(page, state)
  await page.goBack()
  await expect(page).toHaveURL(/audio-story$/)
  await page.goBack()
  await expect(page).toHaveURL(/aud-9$/)
})

test('the audio catalogue loads after a retry, and loads its next pages up to the last story', async ({
  page,
  control,
}) => {
  await control('fail', { operation: 'FindAllAudioStories', with: 'error' })
  await open(page, '/audio-story')
  await expect(visibleText(page, 'Ada kesalahan di halaman ini')).toBeVisible()
  await control('heal')
  await visibleText(page, 'Muat Ulang').click()
  await scrollTo(page, visibleText(page, 'Pengamen Lampu Merah'))
  await expect(page.getByText('Rekaman yang Masih Disunting')).toHaveCount(0)
})

test('an audio story that loads slowly has a mini player on the next page, too', async ({
  page,
  control,
}) => {
  await control('fail', { path: '/files/lagu-1', delay: '30000' })
  await open(page, '/audio-story')
  await labelled(page, 'audio-story-play-button').click()
  await openLink(page, '/lorvanta-plus')
  await expect(page.getByLabel('mini-audio-story-player')).toBeVisible()
})

test('an audio file that failed to load plays after another press, and the reader can skip forward', async ({
  page,
  control,
}) => {
  const { playingFile } = await listenToAudio(page)
  await control('fail', { path: '/files/lagu-1', with: '500' })
  await open(page, '/audio-story/aud-1')
  // Seeking is enabled once the player has tried to load the file.
  await expect(labelled(page, 'audio-story-seek-forward')).toBeEnabled()
  await expect(visibleText(page, 'Audio tidak dapat diputar')).toBeVisible()
  await control('heal')
  await labelled(page, 'audio-story-play-button').click()
  await expect.poll(playingFile).toBe('lagu-1.wav')

  await labelled(page, 'audio-story-pause-button').click()
  const position = async () => Number((await labelled(page, 'start-duration').innerText()).slice(3))
  const before = await position()
  await labelled(page, 'audio-story-seek-forward').click()
  await expect.poll(position).toBeGreaterThanOrEqual(before + 5)
})

for (const id of ['aud-10', 'tidak-ada']) {
  test(`the audio story ${id} shows that it has no audio, and links to the catalogue`, async ({
    page,
  }) => {
    await open(page, `/audio-story/${id}`)
    await expect(visibleText(page, 'Oops! Belum ada konten Audio')).toBeVisible()
    await visibleText(page, 'Lihat Semua Audio').click()
    await expect(visibleText(page, 'Semalam di Pos Pengamatan')).toBeVisible()
  })
}

test('the audio card on the home opens the share sheet without leaving the home, and plays the story after a press on its title', async ({
  page,
}) => {
  const { playingFile } = await listenToAudio(page)
  await open(page)
  const target = labelled(page, 'audio-story-share-more-button')
  await scrollTo(page, target)
  await target.click()
  // The sheet handles the Escape key only once it has opened.
  await expect(visibleText(page, 'Salin')).toBeInViewport()
  await page.keyboard.press('Escape')
  await expect(page).not.toHaveURL(/audio-story/)
  await labelled(page, 'audio-story-card-title').click()
  await expect(page).toHaveURL(/audio-story\/aud-1$/)
  await expect.poll(playingFile).toBe('lagu-1.wav')
})
