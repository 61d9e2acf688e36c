import { expect, type Locator, type Page } from '@playwright/test'
import { countRequests } from './reader'
import { open, signIn, test } from './sandbox'
import { scrollTo } from './scrollTo'

interface Write {
  operation: string
  path: string
  send: (page: Page) => Promise<void>
  /** How the reader is told that it failed; the dialog "Operasi gagal" unless given. */
  told?: string
  /** What is there after a failure, such as the typed text. */
  kept?: (page: Page) => Promise<void>
  /** False for a write that isn't replayed after a login. */
  isReplayed?: boolean
}

const comments = '/siapa-saja/response/polling-belum-mulai'
const shown = (page: Page, text: string | RegExp) => page.getByText(text).locator('visible=true')

/** One row for each write: a failure is told once, and a lost session leads to the login. */
const writes: Write[] = [
  {
    operation: 'createComment',
    path: comments,
    async send(page) {
      await page.getByTestId('input-comment').click()
      await page.keyboard.type('Jangan hilang')
      await page.getByTestId('btn-send-comment').click()
    },
    kept: page => expect(page.getByTestId('input-comment')).toHaveValue('Jangan hilang'),
  },
  {
    operation: 'createLike',
    path: comments,
    send: page => page.getByTestId('comment-parent-0').getByText(/Suka$/).first().click(),
  },
  {
    operation: 'createReaction',
    path: '/newest',
    async send(page) {
      await page.getByTestId('add-emoji').first().click()
      await page.getByRole('button', { name: '👍' }).click()
    },
  },
  {
    operation: 'deleteReaction',
    path: '/newest',
    async send(page) {
      const button = page.getByLabel('Beri reaksi').first()
      const thumb = page.getByRole('button', { name: '👍' })
      await button.click()
      await thumb.click()
      await expect(button).toContainText('👍')
      await button.click()
      await thumb.click()
    },
  },
  { operation: 'votePolling', path: '/siapa-saja/ada-polling', send: vote },
  {
    operation: 'follow',
    path: '/search/a',
    send: page => press(page, page.getByText('Ikuti', { exact: true }).first()),
    told: 'Maaf, sedang terjadi kesalahan',
  },
]

async function press(page: Page, target: Locator) {
  await scrollTo(page, target)
  await target.click()
}

async function vote(page: Page) {
  await press(page, page.getByText('Pagi', { exact: true }).first())
  await page.getByText('Pilih Jawaban').first().click()
}

async function logIn(page: Page) {
  await page.getByLabel('text-form-input-email', { exact: true }).fill('sari@lorvanta.example')
  await page.getByLabel('text-form-input-password', { exact: true }).fill('Rahasia123')
  await page.keyboard.press('Enter')
}

const answerTo = (page: Page, operation: string) =>
  page.waitForResponse(
    async reply =>
      Boolean(reply.request().postData()?.includes(`"operationName":"${operation}"`)) &&
      !(await reply.text()).includes('"errors"'),
  )

for (const { operation, path, send, told = 'Operasi gagal', kept, isReplayed = true } of writes) {
  for (const fault of ['503', 'drop']) {
    test(`${operation} that ends in ${fault} is told once`, async ({ page, control }) => {
      await control('fail', { operation, with: fault })
      await open(page, path, await signIn(control))
      await send(page)
      await expect(shown(page, told)).toHaveCount(1)
      await kept?.(page)
    })
  }

  if (!isReplayed) continue
  test(`${operation} with a lost session is done after the login`, async ({ page, control }) => {
    const refusal = { with: 'error', code: 'Unauthenticated', token_status: 'expired' }
    await control('fail', { operation, ...refusal })
    await open(page, path, await signIn(control))
    await control('fail', { path: '/auth/refresh_token', with: '401' })
    await send(page)
    await expect(page.getByLabel('text-form-input-email', { exact: true })).toBeVisible()
    await control('heal')
    await Promise.all([answerTo(page, operation), logIn(page)])
    await expect(page).toHaveURL(path)
    await expect(shown(page, told)).toHaveCount(0)
  })
}

test('a like fails while the session can’t be renewed, and the reader stays signed in', async ({
  page,
  control,
}) => {
  await open(page, comments, await signIn(control))
  const like = page.getByTestId('comment-parent-0').getByText(/Suka$/).first()
  await expect(like).toBeVisible()
  await control('expire')
  await control('fail', { path: '/auth/refresh_token', with: '503' })
  await like.click()
  await page.getByRole('alertdialog', { name: 'Operasi gagal' }).getByText('OK').click()
  await control('heal')
  await Promise.all([answerTo(page, 'createLike'), like.click()])
})

test('a reaction during an outage is told as failed on its own page', async ({ page, control }) => {
  await open(page, '/newest', await signIn(control))
  await page.getByTestId('add-emoji').first().click()
  const thumb = page.getByRole('button', { name: '👍' })
  await expect(thumb).toBeVisible()
  // Not all of the API: a poll of the list that hits the outage opens the server-down page.
  for (const operation of [
    'createReaction',
    'FindCurrentUserReactionOnObject',
    'CountReactionOnObject',
    'isServerUp',
  ]) {
    await control('fail', { operation, with: '500' })
  }
  await thumb.click()
  await expect(shown(page, 'Operasi gagal')).toBeVisible()
  await expect(page.getByText('Coba Lagi', { exact: true })).toHaveCount(0)
})

test('a vote during an outage can be tried again on its own page', async ({ page, control }) => {
  await open(page, '/siapa-saja/ada-polling', await signIn(control))
  await press(page, page.getByText('Pagi', { exact: true }).first())
  await page.waitForLoadState('networkidle')
  await control('fail', { path: '/v4/graphql', with: '500' })
  for (let attempt = 0; attempt < 2; attempt++) {
    await page.getByText('Pilih Jawaban').first().click()
    await page.getByRole('alertdialog', { name: 'Operasi gagal' }).getByText('OK').click()
  }
  // Its answer decides whether a page covers this one.
  expect(await countRequests(control, 'isServerUp')).toBe(0)
})

test('a guest’s vote leads to the login and counts after it', async ({ page }) => {
  await open(page, '/siapa-saja/ada-polling')
  await vote(page)
  await logIn(page)
  await expect(shown(page, /\d%$/).first()).toBeVisible()
})
