import { expect, type Locator, type Page } from '@playwright/test'
import { countRequests } from './reader'
import { type Control, open, signIn, test } from './sandbox'
import { scrollTo } from './scrollTo'

interface Mutation {
  operation: string
  path: string
  send: (page: Page) => Promise<void>
  /** The error that must be shown. By default it is the dialog "Operasi gagal". */
  errorText?: string
  /** Checks what must be kept after a failure, such as the typed text. */
  kept?: (page: Page) => Promise<void>
  /** False for a mutation that isn't replayed after a login. */
  isReplayed?: boolean
}

const comments = '/siapa-saja/response/polling-belum-mulai'
const visibleText = (page: Page, text: string | RegExp) =>
  page.getByText(text).locator('visible=true')

/** One row for each mutation. A failure must show one error, and an expired session must open the login. */
const mutations: Mutation[] = [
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
    errorText: 'Maaf, sedang terjadi kesalahan',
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

const waitForSuccess = (page: Page, operation: string) =>
  page.waitForResponse(
    async reply =>
      Boolean(reply.request().postData()?.includes(`"operationName":"${operation}"`)) &&
      !(await reply.text()).includes('"errors"'),
  )

for (const {
  operation,
  path,
  send,
  errorText = 'Operasi gagal',
  kept,
  isReplayed = true,
} of mutations) {
  for (const fault of ['503', 'drop']) {
    test(`${operation} that fails with ${fault} shows one error`, async ({ page, control }) => {
      await control('fail', { operation, with: fault })
      await open(page, path, await signIn(control))
      await send(page)
      await expect(visibleText(page, errorText)).toHaveCount(1)
      await kept?.(page)
    })
  }

  if (!isReplayed) continue
  test(`${operation} with an expired session is replayed after the login`, async ({
    page,
    control,
  }) => {
    const refusal = { with: 'error', code: 'Unauthenticated', token_status: 'expired' }
    await control('fail', { operation, ...refusal })
    await open(page, path, await signIn(control))
    await control('fail', { path: '/auth/refresh_token', with: '401' })
    await send(page)
    await expect(page.getByLabel('text-form-input-email', { exact: true })).toBeVisible()
    await control('heal')
    await Promise.all([waitForSuccess(page, operation), logIn(page)])
    await expect(page).toHaveURL(path)
    await expect(visibleText(page, errorText)).toHaveCount(0)
  })
}

test('a like fails while the session can’t be refreshed, and the reader stays logged in', async ({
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
  await Promise.all([waitForSuccess(page, 'createLike'), like.click()])
})

/**
 * Lets only these operations and `isServerUp` fail, not the whole API. Otherwise a query of the page, such as the
 * list's polling for new stories, would open the server-down page.
 */
async function failOperations(control: Control, ...operations: string[]) {
  for (const operation of [...operations, 'isServerUp']) {
    await control('fail', { operation, with: '500' })
  }
}

test('a reaction during an outage shows its error without the server-down page', async ({
  page,
  control,
}) => {
  await open(page, '/newest', await signIn(control))
  await page.getByTestId('add-emoji').first().click()
  const thumb = page.getByRole('button', { name: '👍' })
  await expect(thumb).toBeVisible()
  await failOperations(
    control,
    'createReaction',
    'FindCurrentUserReactionOnObject',
    'CountReactionOnObject',
  )
  await thumb.click()
  await expect(visibleText(page, 'Operasi gagal')).toBeVisible()
  await expect(page.getByText('Coba Lagi', { exact: true })).toHaveCount(0)
})

test('a vote during an outage can be tried again without the server-down page', async ({
  page,
  control,
}) => {
  await open(page, '/siapa-saja/ada-polling', await signIn(control))
  await press(page, page.getByText('Pagi', { exact: true }).first())
  const findVotes = 'findAllUserVotesByUserIDAndPollingID'
  await expect.poll(() => countRequests(control, findVotes)).toBe(1)
  await failOperations(control, 'votePolling', findVotes, 'hasCurrentUserVotedPolling')
  for (let attempt = 0; attempt < 2; attempt++) {
    await page.getByText('Pilih Jawaban').first().click()
    await page.getByRole('alertdialog', { name: 'Operasi gagal' }).getByText('OK').click()
  }
  // The app sends `isServerUp` before it opens the server-down page.
  expect(await countRequests(control, 'isServerUp')).toBe(0)
})

test('a guest’s vote opens the login, and is saved afterwards', async ({ page }) => {
  await open(page, '/siapa-saja/ada-polling')
  await vote(page)
  await logIn(page)
  await expect(visibleText(page, /\d%$/).first()).toBeVisible()
})
