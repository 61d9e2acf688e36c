import { expect, type Page, type Request } from '@playwright/test'
import { agreeToTerms, openLink } from './accountSteps'
import { sandbox } from './addresses'
import {
  classic,
  drag,
  getSentVariables,
  labelled,
  listenToAudio,
  setAppState,
  visibleText,
} from './media'
import { pullToRefresh } from './reader'
import { open, overrideField, setConnected, signIn, test, toLocalhost } from './sandbox'
import { scrollTo } from './scrollTo'

const firstVideo = '66120300'
const secondVideo = '66120317'

const currentVideo = (page: Page) => page.getByTestId('current-video')
const button = (page: Page, name: string) => currentVideo(page).getByLabel(name, { exact: true })
const expectTitle = (page: Page, title: string | RegExp) =>
  expect(currentVideo(page).getByRole('heading')).toHaveText(title)
const swipe = (page: Page) => drag(page, [150, 620], [150, 80])

/** The numbers of the playing videos. */
const getPlayingVideos = (page: Page) =>
  page
    .locator('video')
    .evaluateAll((videos: HTMLVideoElement[]) =>
      videos
        .filter(video => !video.paused && video.currentTime > 0)
        .map(({ src }) => src.split('v=')[1]),
    )

test('a card of the catalogue’s second page opens its own video, and swiping continues to the third page', async ({
  page,
}) => {
  await open(page, '/video-story')
  const target = visibleText(page, 'Isi tas siaga dalam dua menit')
  await scrollTo(page, target)
  await target.click()
  await expectTitle(page, 'Isi tas siaga dalam dua menit')
  await expect.poll(() => getPlayingVideos(page)).toEqual(['19'])
  const steps = await page.evaluate(() => history.length)

  for (const number of ['20', '21']) {
    await swipe(page)
    await expect.poll(() => getPlayingVideos(page)).toEqual([number])
  }
  await expect(page).toHaveURL(/video\/66120640\?type=FindAll/)
  await expect(page.locator('video')).toHaveCount(3)
  expect(await page.evaluate(() => history.length)).toBe(steps)

  await setAppState(page, 'background')
  await expect.poll(() => getPlayingVideos(page)).toEqual([])
  await setAppState(page, 'active')
  await expect.poll(() => getPlayingVideos(page)).toEqual(['21'])

  await page.reload()
  await expectTitle(page, 'Tiga tanda pesan penipuan')
  await button(page, 'Tutup').click()
  await expect(currentVideo(page)).toHaveCount(0)
})

test('a like changes only its own video, and is undone if its request fails', async ({
  page,
  control,
}) => {
  await open(page, `/siapa-saja/video/${firstVideo}`, await signIn(control))
  const like = async () => {
    // The button works once the video's like flag has loaded.
    await expect(button(page, 'Suka')).not.toHaveAttribute('aria-busy', 'true')
    await button(page, 'Suka').click()
    await expect(button(page, 'Batal suka')).toBeVisible()
  }
  await like()
  await expect(button(page, 'Batal suka')).not.toHaveAttribute('aria-busy', 'true')
  await swipe(page)
  await expectTitle(page, /Naik kereta pesisir/)

  const count = await button(page, 'Suka').innerText()
  await control('fail', { operation: 'createLike', with: 'error', delay: '1500' })
  await like()
  await expect(button(page, 'Suka')).toHaveText(count)
  expect((await getSentVariables(control, 'createLike')).at(-1)).toMatchObject({
    like: { objectID: secondVideo },
  })
  await expect(visibleText(page, 'Operasi gagal')).toBeVisible()
  await page.getByRole('button', { name: 'OK' }).click()
  await drag(page, [150, 80], [150, 620])
  await expect(button(page, 'Batal suka')).toBeVisible()
})

test('a video can be commented on, shared and reported, and is paused below the report page', async ({
  page,
  control,
}) => {
  await open(page, `/siapa-saja/video/${firstVideo}?type=Embed`, await signIn(control))
  const count = Number(await button(page, 'Komentar').innerText())
  await button(page, 'Komentar').click()
  await page.getByTestId('input-comment').click()
  await page.keyboard.type('Semoga semua selamat')
  await page.getByTestId('btn-send-comment').click()
  await expect(visibleText(page, `${count + 1} Komentar`)).toBeVisible()
  await labelled(page, 'btn-close-comments').click()

  await button(page, 'Bagikan').click()
  await visibleText(page, 'Salin').click()
  await expect
    .poll(() => page.evaluate(() => navigator.clipboard.readText()))
    .toContain(`/video/${firstVideo}`)
  // The sheet closes by itself.
  await expect(page.getByText('Salin', { exact: true })).toHaveCount(0)

  await button(page, 'Laporkan').click()
  await expect(page).toHaveURL(/report\/videoStory/)
  await expect.poll(() => getPlayingVideos(page)).toEqual([])
  await page.goBack()
  await expect.poll(() => getPlayingVideos(page)).toEqual(['1'])
})

test('a typed comment is kept while a page covers its sheet, but not after closing the sheet', async ({
  page,
}) => {
  await open(page, `/siapa-saja/video/${firstVideo}?type=Embed`)
  await button(page, 'Komentar').click()
  const field = page.getByTestId('input-comment')
  await field.fill('Semoga semua')
  await openLink(page, '/siapa-saja/ada-polling')
  await expect(field).toHaveCount(0)
  await page.goBack()
  await expect(field).toHaveValue('Semoga semua')

  await labelled(page, 'btn-close-comments').click()
  await expect(field).toHaveCount(0)
  await button(page, 'Komentar').click()
  await expect(field).toHaveValue('')
})

test('a typed comment is kept when a like opens the terms', async ({ page, control }) => {
  await open(
    page,
    `/siapa-saja/video/${firstVideo}?type=Embed`,
    await signIn(control, 'baru@lorvanta.example'),
  )
  await button(page, 'Komentar').click()
  const field = page.getByTestId('input-comment')
  await field.fill('Semoga semua')
  await page
    .getByText(/^\d+ Suka$/)
    .first()
    .click()
  await agreeToTerms(page)
  await button(page, 'Komentar').click()
  await expect(field).toHaveValue('Semoga semua')
})

test('the videos on the classic tab pause the audio, which resumes when a guest’s like opens the login', async ({
  page,
}) => {
  const { playingFile } = await listenToAudio(page)
  await open(page, '/audio-story', classic)
  await labelled(page, 'audio-story-play-button').click()
  await expect.poll(playingFile).toBe('lagu-1.wav')
  await page.goBack()
  await page.getByText('Video Story', { exact: true }).last().click()
  await expect.poll(() => getPlayingVideos(page)).toEqual(['1'])
  expect(await playingFile()).toBe('nothing')
  await expect(button(page, 'Tutup')).toHaveCount(0)

  await button(page, 'Suka').click()
  await expect(page).toHaveURL(/login/)
  await expect.poll(playingFile).toMatch(/lagu/)
  expect(await getPlayingVideos(page)).toEqual([])
})

test('videos resume after a lost connection, also those that were not loaded yet', async ({
  page,
}) => {
  await open(page, `/siapa-saja/video/${firstVideo}`)
  await expect.poll(() => getPlayingVideos(page)).toEqual(['1'])
  await setConnected(page, false)
  await swipe(page)
  await expectTitle(page, /Naik kereta pesisir/)
  await swipe(page)
  await expectTitle(page, /Sambal matah/)
  await setConnected(page, true)
  await expect.poll(() => getPlayingVideos(page)).toEqual(['3'])
  await swipe(page)
  await expect.poll(() => getPlayingVideos(page)).toEqual(['4'])
})

test('the next video loads only after the one that the reader opened', async ({ page }) => {
  const loaded: (string | undefined)[] = []
  let releaseFirstVideo = () => {}
  const released = new Promise<void>(resolve => {
    releaseFirstVideo = resolve
  })
  await page.route(/\.webm/, async route => {
    const number = route.request().url().split('v=')[1]
    loaded.push(number)
    if (number === '1') await released
    await route.fallback()
  })
  await open(page, `/siapa-saja/video/${firstVideo}`)
  await expectTitle(page, /Detik-detik/)
  await expect.poll(() => loaded).toContain('1')
  // There is no state to wait for: nothing else must be requested in this time.
  await page.waitForTimeout(1000)
  expect(new Set(loaded)).toEqual(new Set(['1']))
  releaseFirstVideo()
  await expect.poll(() => loaded).toContain('2')
})

test('a failed next page of videos shows a retry after the last loaded video', async ({
  page,
  control,
}) => {
  await open(page, `/siapa-saja/video/${firstVideo}?type=FindAll&size=1&cursorType=BEFORE`)
  await expect(currentVideo(page)).toBeVisible()
  await control('fail', { operation: 'FindAllVideoStories', with: 'error' })
  const notice = visibleText(page, 'Video berikutnya gagal dimuat')
  await expect(async () => {
    await swipe(page)
    await expect(notice).toBeInViewport({ timeout: 1000 })
  }).toPass()
  await control('heal')
  // Swiping to the end also fetches the page again, so the button may be gone already.
  await expect(async () => {
    if (await notice.isVisible())
      await visibleText(page, 'Coba muat ulang').click({ timeout: 1000 })
    await expect(currentVideo(page)).toBeInViewport({ timeout: 1000 })
  }).toPass()
})

test('a reader who has swiped past the last video is returned to it when the next page is empty', async ({
  page,
}) => {
  let release = () => {}
  const released = new Promise<void>(resolve => {
    release = resolve
  })
  await page.route(/graphql|query/, async route => {
    const request = route.request().postData() ?? ''
    if (!request.includes('FindAllVideoStories') || !/"cursor":"/.test(request)) {
      return route.fallback()
    }
    await released
    const response = await route.fetch({ url: toLocalhost(route.request().url()) })
    const json = JSON.parse(await response.text(), (key, value) => {
      if (key === 'edges') return []
      return key === 'hasMore' ? false : value
    })
    await route.fulfill({ response, json })
  })
  await open(page, `/siapa-saja/video/${firstVideo}?type=FindAll&size=2&cursorType=BEFORE`)
  await expect(currentVideo(page)).toBeVisible()
  const opened = await currentVideo(page).getByRole('heading').innerText()
  await expect(async () => {
    await swipe(page)
    await expect(currentVideo(page)).toHaveCount(0, { timeout: 1000 })
  }).toPass()
  release()
  await expect(currentVideo(page)).toBeInViewport()
  await expect(currentVideo(page).getByRole('heading')).not.toHaveText(opened)
})

test('a video whose URL has expired fetches a new one', async ({ page, control }) => {
  await open(page, '/siapa-saja/video/66120708?type=Embed')
  await expect(currentVideo(page).locator('video')).toHaveJSProperty('readyState', 4)
  await expect.poll(() => getSentVariables(control, 'FindVideoByID')).toEqual([{ id: 'vid-25' }])
})

test('a video shows an error only after fetching a new URL has failed', async ({
  page,
  control,
}) => {
  let releaseResponse = () => {}
  const released = new Promise<void>(resolve => {
    releaseResponse = resolve
  })
  const isURLRequest = (request: Request) => /"FindVideoByID"/.test(request.postData() ?? '')
  await control('fail', { operation: 'FindVideoByID', with: 'error' })
  await page.route(/graphql|query/, async route => {
    if (isURLRequest(route.request())) await released
    await route.fallback()
  })
  const requested = page.waitForRequest(isURLRequest)
  await open(page, '/siapa-saja/video/66120708?type=Embed')
  await requested
  const notice = page.getByText('Video tidak dapat diputar')
  await expect(notice).toHaveCount(0)
  releaseResponse()
  await expect(notice).toBeVisible()
})

test('a deleted video shows a not-found page, and a failed feed loads after a retry', async ({
  page,
  control,
}) => {
  await open(page, '/siapa-saja/video/66120725')
  await expect(visibleText(page, 'Maaf, halaman tidak ditemukan')).toBeVisible()
  await control('fail', { operation: 'FindAllVideoStories', with: 'error' })
  await page.goto(`/siapa-saja/video/${firstVideo}`)
  await expect(visibleText(page, 'Ada kesalahan di halaman ini')).toBeVisible()
  await control('heal')
  await visibleText(page, 'Coba muat ulang').click()
  await expectTitle(page, /Detik-detik/)
})

test('a topic from the searchable list can be chosen while the videos of another topic are still loading', async ({
  page,
  control,
}) => {
  await open(page, '/video-story', classic)
  await expect(visibleText(page, 'Sambal matah dalam 60 detik')).toBeVisible()
  await control('fail', { operation: 'FindAllVideoStories', delay: '30000', times: '1' })
  const chip = labelled(page, 'video-topic-0')
  await chip.click()
  await visibleText(page, 'Lihat Topik Lainnya').click()
  // Keyboards add a space after a suggested word.
  await page.getByPlaceholder('Cari Kategori').fill('USAHA ')
  await page.getByTestId('modal-content').getByText('Usaha Kecil').click()
  await expect(chip).toHaveText('Usaha Kecil')
  await expect(visibleText(page, 'Warung kecil yang mencatat dengan suara')).toBeVisible()
  await expect(visibleText(page, 'Sudah ditampilkan semua')).toBeVisible()
})

test('each pull to refresh of the catalogue sends a new time, and a failed one keeps the videos', async ({
  page,
  control,
}) => {
  const operation = 'FindAllVideoStories'
  const video = visibleText(page, 'Sambal matah dalam 60 detik')
  const isRefreshing = page.getByLabel('Memuat ulang')
  // A `Set`, because the app retries a failed request with the same `cursor`, which is a time.
  const getTimes = async () =>
    new Set((await getSentVariables(control, operation)).flatMap(({ cursor }) => cursor ?? []))
  await open(page, '/video-story', classic)
  await expect(video).toBeVisible()
  for (const count of [1, 2]) {
    if (count === 2) await control('fail', { operation, with: 'error' })
    await pullToRefresh(page)
    await expect.poll(async () => (await getTimes()).size).toBe(count)
    if (count === 2) await expect(visibleText(page, /^Gagal memuat ulang/)).toBeVisible()
    await expect(isRefreshing).toHaveCount(0)
    await expect(video).toBeVisible()
  }
  for (const time of await getTimes()) expect(Date.parse(String(time))).toBeGreaterThan(Date.now())
})

test('a channel’s catalogue has only its own videos', async ({ page }) => {
  await open(page, '/channel/otomotif/video-story', classic)
  await expect(visibleText(page, 'Mobil listrik melewati tanjakan terkenal')).toBeVisible()
  await expect(visibleText(page, 'Sudah ditampilkan semua')).toBeVisible()
})

test('an audio story and an embedded video pause each other', async ({ page }) => {
  const { playingFile } = await listenToAudio(page)
  await open(page, '/audio-story')
  await labelled(page, 'audio-story-play-button').click()
  await expect.poll(playingFile).toBe('lagu-1.wav')

  await page.evaluate(() => lorvantaTest.links.open('lorvanta://x/sampul-video-sendiri'))
  await labelled(page, 'Putar').click()
  await expect.poll(() => getPlayingVideos(page)).toEqual(['2'])
  expect(await playingFile()).toBe('nothing')
  await labelled(page, 'audio-story-play-button').click()
  await expect.poll(playingFile).toBe('lagu-1.wav')
  await expect.poll(() => getPlayingVideos(page)).toEqual([])

  await labelled(page, 'Putar').click()
  await expect.poll(() => getPlayingVideos(page)).toEqual(['2'])
  await page.evaluate(() => lorvantaTest.links.open('lorvanta://history'))
  await expect.poll(playingFile).toBe('lagu-1.wav')
  expect(await getPlayingVideos(page)).toEqual([])
})

test('an audio story is paused while the snaps are open', async ({ page }) => {
  const { playingFile } = await listenToAudio(page)
  await open(page, '/audio-story')
  await labelled(page, 'audio-story-play-button').click()
  await expect.poll(playingFile).toBe('lagu-1.wav')
  await page.evaluate(() => lorvantaTest.links.open('lorvanta://snap/snap-5/aud-3'))
  await expect.poll(playingFile).toBe('nothing')
  await page.getByTestId('active-snap').getByLabel('btn-close-snap').click()
  await expect.poll(playingFile).toBe('lagu-1.wav')
})

test('an embedded video whose URL has expired plays with a new URL', async ({ page }) => {
  await overrideField(page, 'url', `${sandbox}/files/datar.webm?v=2&expired`)
  await open(page, '/x/sampul-video-sendiri')
  await expect(labelled(page, 'Putar')).toBeVisible()
  await page.unroute(/graphql|query/)
  await labelled(page, 'Putar').click()
  await expect.poll(() => getPlayingVideos(page)).toEqual(['2'])
})

test('an embedded video that failed to load shows a retry', async ({ page, control }) => {
  await control('fail', { operation: 'FindVideoByID', with: 'error' })
  await open(page, '/siapa-saja/sampul-video-sendiri')
  await expect(visibleText(page, 'Video tidak dapat diputar')).toBeVisible()
  await control('heal')
  await visibleText(page, 'Coba muat ulang').click()
  await expect(labelled(page, 'Putar')).toBeVisible()
})
