import { render, screen } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { PremiumTopicCardView } from '@/features/premium/classic/topics/PremiumTopicCardView'
import { PremiumTopicHead } from './reimagined/sections/PremiumTopicHead'

jest.mock('@/features/premium/classic/topics/PremiumTopicStories', () => ({
  PremiumTopicStories: () => null,
}))
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}))

const premiumAttributes = {
  showLogo: true,
  logoMedia: { externalURL: 'https://cdn.app.test/image/upload/v1/logo.png' },
}
const topic = {
  id: '1',
  slug: 'piala',
  name: 'Piala',
  description: null,
  premiumAttributes,
} as never

test.each<[string, ReactElement]>([
  [
    'default',
    <PremiumTopicHead key="default" topic={topic} attributes={premiumAttributes as never} />,
  ],
  [
    'classic',
    <PremiumTopicCardView key="classic" topic={topic} hasShadow cardPosition={1} isCurrent />,
  ],
])('%s: a premium topic that shows only its logo has no link without a name', (_name, card) => {
  render(card)
  const links = screen.root.findAll(
    ({ type, props }) => typeof type === 'string' && props.accessible && props.onClick,
  )
  expect(links).not.toEqual([])
  for (const link of links) expect(link).toHaveAccessibleName()
})
