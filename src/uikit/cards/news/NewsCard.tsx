import { memo, type ReactNode } from 'react'
import { View, type ViewProps } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'
import { BigNewsCard } from './BigNewsCard'
import { HeroNewsCard } from './HeroNewsCard'
import { getNewsCardPadding } from './newsCardLayout'
import type { NewsCardProps } from './newsCardTypes'
import { RegularNewsCard, SmallNewsCard } from './RowNewsCard'

interface Props extends NewsCardProps {
  /** Props of the box around the card. They override the props that depend on `content.configs`. */
  containerStyle?: ViewProps
}

/** A story in a list. `onNavigate` is called with "thumbnail" or "content". */
export const NewsCard = memo(function NewsCard({ containerStyle, ...props }: Props) {
  const Card = cards[props.variant ?? ''] ?? RegularNewsCard
  return (
    <NewsWrapper
      content={props.content}
      variant={props.variant}
      qaTag={props.qaTag}
      containerStyle={containerStyle}
    >
      <Card {...props} />
    </NewsWrapper>
  )
})

const cards: Record<string, typeof RegularNewsCard | undefined> = {
  HERO: HeroNewsCard,
  BIG: BigNewsCard,
  SMALL: SmallNewsCard,
}

/** With `overflow: 'hidden'` a browser repaints only the cards that have changed, not the whole list. */
const clipped = { overflow: 'hidden' } as const

interface WrapperProps extends Pick<Props, 'content' | 'variant' | 'qaTag' | 'containerStyle'> {
  children: ReactNode
}

function NewsWrapper({ content, variant, qaTag, containerStyle, children }: WrapperProps) {
  const theme = useTheme()
  const { configs } = content
  const { paddingX, paddingY, paddingBottom } = getNewsCardPadding(
    variant,
    configs.has('FULL WIDTH'),
    configs.has('UNINDENT CONTENT'),
    configs.has('EMBED'),
  )
  const background = () => {
    if (configs.has('HIGHLIGHTED')) return theme.newsCard.background.highlight
    if (configs.has('EMBED')) return theme.newsCard.background.embed
    return configs.has('TRANSPARENT BACKGROUND') ? 'transparent' : undefined
  }
  return (
    <View
      flexJustifyContent="space-between"
      backgroundColor={background()}
      bordered={configs.has('BORDERED')}
      borderRadius={configs.has('ROUNDED') ? 6 : 0}
      paddingX={paddingX}
      paddingTop={paddingY}
      paddingBottom={paddingBottom}
      qaTag={qaTag}
      style={clipped}
      aria-hidden={configs.has('PLACEHOLDER') || undefined}
      {...containerStyle}
    >
      {children}
    </View>
  )
}
