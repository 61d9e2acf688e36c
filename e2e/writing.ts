import { expect, type Page } from '@playwright/test'
import { type Control, open, signIn } from './sandbox'

export const interfaces = {
  default: {},
  classic: { 'ff-override': '[["reimagine",false]]', 'channel-manager-tooltip': 'true' },
}

/** "pemula" is moderated, "kolumnis" publishes directly. */
export async function openAs(
  page: Page,
  control: Control,
  writer: string,
  path: string,
  stored = {},
) {
  await open(page, path, { ...stored, ...(await signIn(control, `${writer}@lorvanta.example`)) })
}

export async function logIn(page: Page, writer: string) {
  // "Konten Saya", screens below, has come to show a login too.
  const field = (name: string) =>
    page.getByLabel(`text-form-input-${name}`, { exact: true }).filter({ visible: true })
  await field('email').fill(`${writer}@lorvanta.example`)
  await field('password').fill('Rahasia123')
  await page.keyboard.press('Enter')
}

/** The kit labels the buttons of its dialogs by their tag, so these are found by their words. */
export const button = (page: Page, name: string) =>
  page
    .getByRole('button', { name, exact: true })
    .or(page.getByRole('button').filter({ has: page.getByText(name, { exact: true }) }))
    .filter({ visible: true })
    .last()

export const text = (page: Page, words: string | RegExp) =>
  page.getByText(words).filter({ visible: true }).last()

export const story = (page: Page) =>
  page.getByTestId('editor-page').last().frameLocator('iframe').locator('[data-slate-editor]')

/** Taps these words and types at the end of the story, or where the key leads. */
export async function typeAfter(page: Page, words: string, more: string, key = 'Control+End') {
  await expect(story(page)).toHaveAttribute('contenteditable', 'true')
  await story(page).getByText(words).click()
  await expect(button(page, 'Miring')).toBeEnabled()
  await page.keyboard.press(key)
  // A busy browser tells of the moved caret after the next key, which no finger is quick enough for.
  await story(page).evaluate(() => document.dispatchEvent(new Event('selectionchange')))
  await page.keyboard.type(more)
  await expect(button(page, 'Urungkan')).toBeEnabled()
}

/** Opens a draft and types into it. */
export async function edit(page: Page, control: Control, stored = {}) {
  await openAs(page, control, 'kolumnis', '/my-content', stored)
  await text(page, 'Catatan dari Peron Dua').click()
  await typeAfter(page, 'Kereta terlambat', ' Baru saja.')
}

/** Opens the newer of two drafts with the same title. The list has both only after it was fetched again. */
export async function openNewerOfTwo(page: Page) {
  const drafts = page.getByText('Catatan dari Peron Dua').filter({ visible: true })
  await expect(drafts).toHaveCount(2)
  await drafts.first().click()
}

/** Leaves the app. Its last words may still be on their way from the editor's page, as no finger's are. */
export const leaveAppWith = (page: Page, words: string) =>
  expect(async () => {
    await setAppState(page, 'background')
    expect(await page.evaluate(() => JSON.stringify(localStorage))).toContain(words)
  }).toPass()

/** The document of each save that has reached the server. */
export async function saves(control: Control) {
  type Sent = { variables: { draft: { content: string } }[] }[]
  const sent = await control<Sent>('requests', { operation: 'updateDraftStory' })
  return sent.map(({ variables }) => variables[0].draft.content)
}

export const lastSave = (control: Control) =>
  expect.poll(async () => (await saves(control)).at(-1) ?? '', { timeout: 20_000 })

export const expectNoSocket = (control: Control) => expect.poll(() => control('rooms')).toEqual([])

export const setAppState = (page: Page, state: string) =>
  page.evaluate(`lorvantaTest.appState.set('${state}')`)
