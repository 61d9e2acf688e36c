import { expect, type Page } from '@playwright/test'
import { type Control, open, signIn } from './sandbox'

export const interfaces = {
  default: {},
  classic: { 'ff-override': '[["reimagine",false]]', 'channel-manager-tooltip': 'true' },
}

/** The writer "pemula" is moderated, "kolumnis" publishes directly. */
export async function openAs(
  page: Page,
  control: Control,
  writer: string,
  path: string,
  stored = {},
) {
  await open(page, path, { ...stored, ...(await signIn(control, `${writer}@lorvanta.example`)) })
}

export async function logInAs(page: Page, writer: string) {
  // "Konten Saya", further down in the stack, may show a login form too.
  const field = (name: string) =>
    page.getByLabel(`text-form-input-${name}`, { exact: true }).filter({ visible: true })
  await field('email').fill(`${writer}@lorvanta.example`)
  await field('password').fill('Rahasia123')
  await page.keyboard.press('Enter')
}

/** Buttons in dialogs have no accessibility label, so they are found by their text. */
export const button = (page: Page, name: string) =>
  page
    .getByRole('button', { name, exact: true })
    .or(page.getByRole('button').filter({ has: page.getByText(name, { exact: true }) }))
    .filter({ visible: true })
    .last()

export const text = (page: Page, words: string | RegExp) =>
  page.getByText(words).filter({ visible: true }).last()

export const findStory = (page: Page) =>
  page.getByTestId('editor-page').last().frameLocator('iframe').locator('[data-slate-editor]')

/** Taps the given text, moves the cursor with the key (by default to the end of the story), and types. */
export async function typeAfter(page: Page, words: string, more: string, key = 'Control+End') {
  await expect(findStory(page)).toHaveAttribute('contenteditable', 'true')
  await findStory(page).getByText(words).click()
  await expect(button(page, 'Miring')).toBeEnabled()
  await page.keyboard.press(key)
  // A busy browser sends `selectionchange` only after the next key. Nobody types that fast.
  await findStory(page).evaluate(() => document.dispatchEvent(new Event('selectionchange')))
  await page.keyboard.type(more)
  await expect(button(page, 'Urungkan')).toBeEnabled()
}

export async function openAndEdit(page: Page, control: Control, stored = {}) {
  await openAs(page, control, 'kolumnis', '/my-content', stored)
  await text(page, 'Catatan dari Peron Dua').click()
  await typeAfter(page, 'Kereta terlambat', ' Baru saja.')
}

/** Waits until the refetched list has two drafts with the same title, and opens the newer one. */
export async function openNewerOfTwo(page: Page) {
  const drafts = page.getByText('Catatan dari Peron Dua').filter({ visible: true })
  await expect(drafts).toHaveCount(2)
  await drafts.first().click()
}

/**
 * Leaves the app, and checks that the words are stored on the phone. Retries, because the editor's page may not have
 * sent them to the app yet.
 */
export const leaveAppWith = (page: Page, words: string) =>
  expect(async () => {
    await setAppState(page, 'background')
    expect(await page.evaluate(() => JSON.stringify(localStorage))).toContain(words)
  }).toPass()

/** The document of each `updateDraftStory` that the server has received. */
export async function getSaves(control: Control) {
  type Sent = { variables: { draft: { content: string } }[] }[]
  const sent = await control<Sent>('requests', { operation: 'updateDraftStory' })
  return sent.map(({ variables }) => variables[0].draft.content)
}

export const expectLastSave = (control: Control) =>
  expect.poll(async () => (await getSaves(control)).at(-1) ?? '', { timeout: 20_000 })

export const expectNoSocket = (control: Control) => expect.poll(() => control('rooms')).toEqual([])

export const setAppState = (page: Page, state: string) =>
  page.evaluate(`lorvantaTest.appState.set('${state}')`)
