import { memo, type ReactNode } from 'react'
import { LabelLink } from '../../core/primitives/LabelLink'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'
import type { FontFamily } from '../../core/Uikit'
import { CardAuthor } from './CardAuthor'
import { CardLabels } from './CardLabels'
import type { NewsContentData } from './ContentDataBuilderV2'
import { getTextSize } from './newsCardLabelMaps'

export type NewsCardVariant = 'HERO' | 'BIG' | 'SMALL' | 'REGULAR' | (string & {})

export interface CardContentProps {
  content: NewsContentData
  variant?: NewsCardVariant
  /** The card's test tag. The tags of the title, the author and the other parts start with it. */
  qaTag?: string
  /** Called with "content" when the title or the author is pressed. */
  onNavigate?: (part: string) => void
  /** The font of the title. If it is set, the title is also bold. */
  titleTextFamily?: keyof FontFamily
  /** Rendered below the author. */
  children?: ReactNode
  footer?: ReactNode
}

/** A story card without its picture. */
export const CardContent = memo(function CardContent(props: CardContentProps) {
  const { content, variant, qaTag, onNavigate, titleTextFamily, children, footer } = props
  const theme = useTheme()
  const { configs } = content
  const link = {
    disabled: configs.has('DISABLE NAVIGATION'),
    onClick: () => onNavigate?.('content'),
  }
  const isBold = variant === 'HERO' || Boolean(titleTextFamily)
  const hasFooter = Boolean(footer) && !configs.has('HIDE FOOTER') && variant !== 'SMALL'
  return (
    <View flexDirection="column" {...paddings(variant, configs)}>
      <CardLabels content={content} qaTag={qaTag} />
      <LabelLink to={content.path} {...link}>
        <Text
          qaTag={qaTag && `${qaTag}-title`}
          size={getTextSize(variant).title}
          fontWeight={isBold ? 'bold' : 'medium'}
          family={titleTextFamily}
          color={variant === 'HERO' ? 'white' : theme.newsCard.text.title}
          placeholder={configs.has('PLACEHOLDER')}
          numberOfLines={configs.has('CLAMP TITLE') ? 3 : undefined}
          ellipsizeMode="tail"
        >
          {content.title}
        </Text>
      </LabelLink>
      <LabelLink to={content.author.path} {...link}>
        <CardAuthor content={content} variant={variant} qaTag={qaTag} />
      </LabelLink>
      {configs.has('SHOW PRICE') && (
        <View marginTop={12}>
          <Text color="red" fontWeight="medium">
            {content.price}
          </Text>
        </View>
      )}
      {children && <View marginTop={12}>{children}</View>}
      {hasFooter && <View marginTop={12}>{footer}</View>}
    </View>
  )
})

function paddings(variant: NewsCardVariant | undefined, configs: ReadonlySet<string>) {
  const isFullWidth = configs.has('FULL WIDTH')
  if (variant === 'SMALL') return isFullWidth ? { paddingX: 20, paddingTop: 10 } : {}
  if (variant !== 'BIG') return {}
  const isIndented = isFullWidth && !configs.has('UNINDENT CONTENT')
  return { paddingX: isIndented ? 12 : 0, paddingTop: 12 }
}
