import { expect } from '@playwright/test'
import { agreeToTerms, interfaces, visibleText } from './accountSteps'
import { delayUntilReleased, open, signIn, test } from './sandbox'

test('a reaction opens the postponed terms, and is saved once after the agreement', async ({
  page,
  control,
}) => {
  await open(page, '/newest', await signIn(control, 'baru@lorvanta.example'))
  const count = page.getByText(/^\d+ reaksi$/).first()
  const before = Number.parseInt(await count.innerText(), 10)
  await page.getByTestId('add-emoji').first().click()
  await page.getByRole('button', { name: '👍' }).click()
  const terms = page.getByTestId('document').frameLocator('iframe')
  await expect(terms.getByText('Perlu Diperhatikan')).toBeVisible()

  const operation = 'UpdateCurrentUserTermsAndConditionsStatus'
  await control('fail', { operation, with: 'error', message: 'Belum bisa', times: '1' })
  await page.getByLabel('button-tnc-agree').click()
  await expect(visibleText(page, 'Belum bisa')).toBeVisible()
  const sent = async () =>
    (await control<unknown[]>('requests', { operation: 'createReaction' })).length
  const attempts = await sent()
  await agreeToTerms(page)
  await expect(page.getByText(`${before + 1} reaksi`, { exact: true })).toBeVisible()
  expect(await sent()).toBe(attempts + 1)
})

for (const { name, stored } of interfaces) {
  test(`${name}: the terms open for a reader who has never seen them, and can be postponed`, async ({
    page,
    control,
  }) => {
    const session = await signIn(control, 'belumjawab@lorvanta.example')
    await open(page, '/profile/settings', { ...stored, ...session })
    await page.getByLabel('button-tnc-later').click()
    await page.getByLabel('button-tnc-back').click()
    await page.getByLabel('button-tnc-later').click()
    const operation = 'UpdateCurrentUserTermsAndConditionsStatus'
    await control('fail', { operation, with: '503', times: '1' })
    await page.getByLabel('button-tnc-confirm-later').click()
    await expect(page.getByLabel('modal-tnc-title-reject')).toBeHidden()
    await visibleText(page, 'Perlu disetujui').click()
    await page.getByLabel('button-tnc-agree').click()
    await expect(page.getByLabel('button-tnc-agree')).toBeHidden()
    await page.goBack()
    await expect(visibleText(page, /^Unduh Kesepakatan/)).toBeVisible()
  })
}

test('a stale response for the current user does not undo the agreement', async ({
  page,
  control,
}) => {
  await open(page, '/profile/settings', await signIn(control, 'belumjawab@lorvanta.example'))
  await page.getByLabel('button-tnc-later').click()
  await page.getByLabel('button-tnc-confirm-later').click()
  const waitForUserQuery = () =>
    page.waitForRequest(request => Boolean(request.postData()?.includes('query findCurrentUser {')))
  const requested = waitForUserQuery()
  const releaseResponses = await delayUntilReleased(page, 'responses', 'query findCurrentUser {')
  await visibleText(page, 'Perlu disetujui').click()
  await requested
  await page.getByLabel('button-tnc-agree').click()
  await expect(page.getByLabel('button-tnc-agree')).toBeHidden()
  const requestedAgain = waitForUserQuery()
  await releaseResponses()
  await requestedAgain
  await page.goBack()
  await expect(visibleText(page, /^Unduh Kesepakatan/)).toBeVisible()
})

test('the agreement has the reader’s name, and its download shows whether it succeeded', async ({
  page,
  control,
}) => {
  await open(page, '/profile/settings', await signIn(control))
  await visibleText(page, /^Unduh Kesepakatan/).click()
  const contract = page.getByTestId('document').frameLocator('iframe')
  await expect(contract.getByText(/Sari Melati, pada tanggal \d+ \w+ \d{4}/)).toBeVisible()
  await control('fail', { path: '/tnc/pdf', with: '503', times: '1' })
  await visibleText(page, 'Unduh').click()
  await expect(visibleText(page, 'Download Failed: 503')).toBeVisible()
  await control('fail', { path: '/tnc/pdf', with: 'drop' })
  await visibleText(page, 'Unduh').click()
  await expect(visibleText(page, /^Download Failed: Maaf, sedang/)).toBeVisible()
  await control('heal')
  // The session expires while the agreement is open.
  await control('expire')
  await page.evaluate(() => localStorage.setItem('default\\expires_at', '2020-01-01T00:00:00Z'))
  const download = page.waitForEvent('download')
  await visibleText(page, 'Unduh').click()
  expect((await download).suggestedFilename()).toMatch(/^kesepakatan-.*\.pdf$/)
  await expect(visibleText(page, 'Dokumen Berhasil Diunduh')).toBeVisible()
})
