import { render, screen } from '@testing-library/react-native'
import { Fragment, use } from 'react'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import { StoryViewContext } from '../StoryViewContext'
import { useTextRows } from './useTextRows'

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => ({ key: 'page' }),
  useNavigation: () => ({}),
}))

const story = { id: 's1', updatedAt: '2026-01-02T00:00:00Z' } as LoadedStory

const Rows = () =>
  useTextRows({ story, list: { current: null } }).map(({ node }, index) => (
    <Fragment key={String(index)}>{node}</Fragment>
  ))

function Story({ words }: { words: string }) {
  const nodes = [{ object: 'text', leaves: [{ text: words, marks: [] }] }]
  const document = { nodes: [{ object: 'block', type: 'paragraph', data: {}, nodes }] }
  const view = { ...use(StoryViewContext), story, document: JSON.stringify({ document }) }
  return (
    <StoryViewContext value={view}>
      <Rows />
    </StoryViewContext>
  )
}

test('a corrected text replaces the old one, although its new `updatedAt` arrived earlier', () => {
  const { rerender } = render(<Story words="Ada 12 korban" />)
  expect(screen.getByText('Ada 12 korban')).toBeTruthy()
  rerender(<Story words="Tidak ada korban" />)
  expect(screen.getByText('Tidak ada korban')).toBeTruthy()
})
