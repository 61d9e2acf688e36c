import { fakeFetch } from '@/testing/fakeFetch'
import { AccountServiceRejection, callAccountService } from './accountService'

const page = '<!doctype html><title>Masuk ke Wi-Fi Kafe</title>'

test.each([
  ['an empty response succeeds', 200, '', 'success'],
  ['a response without JSON succeeds', 200, 'OK', 'success'],
  ['the page of a captive portal counts as an outage', 200, page, 'outage'],
  ['a status below 500 is a rejection, whatever the body', 423, page, 'rejection'],
])('%s', async (_name, status, body, expected) => {
  fakeFetch(() => ({ status, body }))
  const outcome = await callAccountService('/user/password/set', {}).then(
    () => 'success',
    failure => (failure instanceof AccountServiceRejection ? 'rejection' : 'outage'),
  )
  expect(outcome).toBe(expected)
})
