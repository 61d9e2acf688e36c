import { expect, type Locator, type Page } from '@playwright/test'
import type { Control } from './sandbox'

/** Both interfaces, each with the stored values that select it and the name of its first tab. */
export const interfaces = [
  { name: 'default', stored: {}, homeTab: 'Home' },
  {
    name: 'classic',
    stored: { 'ff-override': '[["reimagine",false]]', 'channel-manager-tooltip': 'true' },
    homeTab: 'Beranda',
  },
] as { name: string; stored: Record<string, string>; homeTab: string }[]

/** Pages lower in the stack are still in the document. The last match is on the top page. */
export const visibleText = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).last()

export const field = (page: Page, placeholder: string) =>
  page.getByPlaceholder(placeholder, { exact: true }).filter({ visible: true }).last()

/** Two taps that arrive together, before React renders. */
export async function tapTwice(button: Locator) {
  await expect(button).toBeEnabled()
  await button.evaluate((element: HTMLElement) => {
    element.click()
    element.click()
  })
}

export const openLink = (page: Page, path: string) =>
  page.evaluate(url => globalThis.lorvantaTest.links.open(url), `lorvanta:/${path}`)

/** Opens the link in the newest mail to the address, as the phone passes it to the running app. */
export async function openMail(page: Page, control: Control, to: string) {
  const [mail] = await control<{ path: string }[]>('mails', { to })
  await openLink(page, mail.path)
}

export async function logIn(page: Page, email: string, password = 'Rahasia123') {
  // Finds the fields by role, because this ignores the login forms on hidden pages lower in the stack.
  await page.getByRole('textbox', { name: 'text-form-input-email' }).fill(email)
  await page.getByRole('textbox', { name: 'text-form-input-password' }).fill(password)
  await page.getByRole('button', { name: 'btn-submit-login' }).click()
}

/** Enters a phone number and the code for it. */
export async function verifyNumber(page: Page, number: string) {
  await page.getByLabel('text-input-phone-number', { exact: true }).fill(number)
  await page.getByText('Lanjutkan').click()
  await page.getByLabel('text-input-OTP', { exact: true }).fill('123456')
  await page.getByLabel('btn-submit-verify-otp').click()
}

export async function choosePassword(page: Page, password: string, repeated = password) {
  await field(page, 'Ulangi password').fill(repeated)
  await field(page, 'Password').fill(password)
  await visibleText(page, 'Simpan').click()
}

export async function agreeToTerms(page: Page) {
  await page.getByLabel('button-tnc-agree').click()
  await expect(page.getByLabel('modal-tnc-title')).toBeHidden()
}
