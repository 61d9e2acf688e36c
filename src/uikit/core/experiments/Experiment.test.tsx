import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Experiment, ExperimentProvider, Variant } from './Experiment'
import { ExperimentUtils } from './ExperimentUtils'

test('renders the variant of the bucket; overrides come before assignments, and unknown names are ignored', () => {
  const set = (list: string[]) => ExperimentUtils.arrayToActiveExperiments(list)
  render(
    <ExperimentProvider
      defaultExperiments={set(['x:warna:biasa', 'x:huruf:biasa'])}
      activeExperiments={set(['x:warna:merah', 'x:lain:merah', 'x:huruf:besar'])}
      overrideExperiments={set(['x:warna:biru'])}
    >
      {['warna', 'huruf', 'lain'].map(name => (
        <Experiment key={name} experimentName={name}>
          {['biasa', 'merah', 'biru', 'besar'].map(bucket => (
            <Variant key={bucket} bucket={bucket}>
              <Text>{`${name} ${bucket}`}</Text>
            </Variant>
          ))}
        </Experiment>
      ))}
    </ExperimentProvider>,
  )
  expect(screen.getAllByText(/./).map(text => text.props.children)).toEqual([
    'warna biru',
    'huruf besar',
  ])
})

test('ignores assignments with fewer than three parts', () => {
  const list = ['p:a:1', 'p:a:2', 'p:b', ':c:1', 'p:d:', 'p:e:3:extra']
  expect([...ExperimentUtils.arrayToActiveExperiments(list)]).toEqual([
    ['a', '2'],
    ['e', '3'],
  ])
})
