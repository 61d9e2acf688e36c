import { render } from '@testing-library/react-native'
import { Text } from 'react-native'
import {
  Feature,
  FeatureFlag,
  FeatureFlagDevTools,
  FeatureProvider,
  type FlagPair,
  registeredFeatures,
} from '.'
import { bucketOf } from './bucketOf'

jest.mock('@/platform/keyValues', () => ({ keyValues: { get: jest.fn(), set: jest.fn() } }))
jest.mock('@/platform/randomUUID', () => ({ randomUUID: () => 'random' }))

const clientId = 'a'
const bucket = bucketOf(clientId)

test.each<[string, FlagPair[], FlagPair[] | undefined, boolean]>([
  ['the default', [], undefined, true],
  ['the server over the default', [['reimagine', false]], undefined, false],
  ['a forced value over the server', [['reimagine', false]], [['reimagine', 'yes']], true],
  ['a percentage of 100', [['reimagine', 100]], undefined, true],
  ['a percentage of 0', [['reimagine', 0]], undefined, false],
  ['a percentage that just excludes the device', [['reimagine', bucket]], undefined, false],
  ['a percentage that just includes the device', [['reimagine', bucket + 1]], undefined, true],
])('a flag follows %s', (_, server, forced, isActive) => {
  const flags = new FeatureFlagDevTools(registeredFeatures, server, forced, clientId)
  expect(flags.isActive('reimagine')).toBe(isActive)
})

test('an unregistered flag stays off, even with an invalid value', () => {
  const flags = new FeatureFlagDevTools(registeredFeatures, [['new', null]], [['new', true]], 'a')
  expect(flags.isActive('new')).toBe(false)
})

test.each<[string, unknown, string | undefined]>([
  ['a percentage without a device id', 50, undefined],
  ['the value null', null, clientId],
])('throws for %s', (_, value, id) => {
  const build = () =>
    new FeatureFlagDevTools(registeredFeatures, [['reimagine', value]], undefined, id)
  expect(build).toThrow('feature value contain type number, should has clientId')
})

test('texts are distributed evenly over the buckets', () => {
  const counts = Array.from({ length: 4 }, () => 0)
  for (let device = 0; device < 4000; device++) counts[Math.floor(bucketOf(`d-${device}`) / 25)]++
  for (const count of counts) expect(Math.abs(count - 1000)).toBeLessThan(120)
})

test('the bucket of each flag is stored for the entity', () => {
  const cookies: Record<string, string> = {}
  const response = { cookie: (key: string, value: string) => (cookies[key] = value) }
  const first = new FeatureFlag(undefined, [['new', 100]], { cookies }, response)
  expect(first.isActive('new')).toBe(true)
  expect(cookies).toEqual({ 'ff-anonymousId': 'random', 'new_-_random': String(first.peek('new')) })
  cookies['new_-_random'] = '99'
  expect(new FeatureFlag('random', [['new', 98]], { cookies }).isActive('new')).toBe(false)
})

test('`Feature` uses the flags of the nearest provider', () => {
  const content = (
    <>
      <Feature name="reimagine" enabled>
        <Text>on</Text>
      </Feature>
      <Feature name="reimagine" disabled>
        <Text>off</Text>
      </Feature>
    </>
  )
  const on = new FeatureFlagDevTools(registeredFeatures)
  const screen = render(<FeatureProvider value={on}>{content}</FeatureProvider>)
  expect(screen.queryByText('on')).toBeTruthy()
  expect(screen.queryByText('off')).toBeNull()
  screen.rerender(content)
  expect(screen.queryByText('off')).toBeTruthy()
})
