import { readSettings } from './readSettings'

const url = (value?: string) => ({ kind: 'url', value, fallback: 'http://a.test' }) as const

test('a value, even an empty one, is used instead of the fallback', () => {
  const key = { kind: 'text', value: '', fallback: 'sandbox' } as const
  const count = { kind: 'count', value: '12', fallback: '50' } as const
  const table = { PUBLIC_A: url('https://b.test/x '), PUBLIC_B: url(), KEY: key, COUNT: count }
  expect(readSettings(table)).toEqual({
    PUBLIC_A: 'https://b.test/x',
    PUBLIC_B: 'http://a.test',
    KEY: '',
    COUNT: 12,
  })
})

test('the error lists the environment variables of all invalid values in one line', () => {
  const stage = { kind: 'stage', value: 'prod', fallback: 'staging' } as const
  expect(() => readSettings({ PUBLIC_A: url(''), RELEASE_STAGE: stage })).toThrow(
    'Settings: EXPO_PUBLIC_A is "" but must be an http(s) address; ' +
      'EXPO_PUBLIC_RELEASE_STAGE is "prod" but must be development, staging, preview or production.',
  )
})
