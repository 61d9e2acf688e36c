import { memo } from 'react'
import { useWindowSize } from '@/platform/window'
import { LabelLink } from '../../core/primitives/LabelLink'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import type { PaletteName } from '../../core/theme/colors'
import { useTheme } from '../../core/theme/ThemeProvider'
import { activeOpacity } from '../../core/utils/uikitConstants'
import { CollectionCover } from './CollectionCover'

export interface CollectionCardProps {
  data?: {
    image?: string
    /** The texts below the cover. Without them there is only the cover. */
    footer?: { title: string; storyCount?: number; price?: string }
  }
  /**
   * "PLACEHOLDER" shows a skeleton. "PAID", "NEW" and "UPDATED" add a label, "PINNED" adds an icon, "HIDE STORY COUNT"
   * hides the count. "LOADMORE" makes the card a link to more collections, "FIXED WIDTH" gives it a share of the
   * screen's width.
   */
  config?: ReadonlySet<string>
  /** The card opens the path with the key "IMAGE". */
  paths?: ReadonlyMap<string, string>
  /** Called with "IMAGE" when the card is pressed. */
  handler?: (part: string) => void
  width?: number
  qaTag?: string
}

/** The width of a card with "FIXED WIDTH", as a share of the screen's width. */
export const fixedWidthShare = 0.35

/** A collection: its cover, and its title, story count and price. */
export const CollectionCard = memo(function CollectionCard(props: CollectionCardProps) {
  const { data, config = none, paths, handler, qaTag = 'collection-card' } = props
  const screenWidth = useWindowSize().width
  const width = config.has('FIXED WIDTH') ? screenWidth * fixedWidthShare : (props.width ?? 200)
  const path = paths?.get('IMAGE')
  const card = (
    <View width={width} qaTag={qaTag}>
      <CollectionCover image={data?.image} config={config} width={width} />
      {data?.footer && !config.has('LOADMORE') && <Footer footer={data.footer} config={config} />}
    </View>
  )
  if (!path) return card
  return (
    <LabelLink
      to={path}
      opacity={activeOpacity}
      disabled={config.has('PLACEHOLDER')}
      onClick={() => handler?.('IMAGE')}
    >
      {card}
    </LabelLink>
  )
})

const none: ReadonlySet<string> = new Set()

interface FooterProps {
  footer: NonNullable<NonNullable<CollectionCardProps['data']>['footer']>
  config: ReadonlySet<string>
}

function Footer({ footer, config }: FooterProps) {
  const { scheme } = useTheme()
  const placeholder = config.has('PLACEHOLDER')
  return (
    <>
      <Labels config={config} />
      <Text qaTag="title" fontWeight="medium" placeholder={placeholder}>
        {footer.title}
      </Text>
      {!config.has('HIDE STORY COUNT') && (
        <Text qaTag="story-count" size="micro" color={scheme.secondary} placeholder={placeholder}>
          {`${footer.storyCount ?? 0} Konten`}
        </Text>
      )}
      {footer.price && (
        <Text
          qaTag="story-price"
          size="micro"
          color="red"
          fontWeight="bold"
          placeholder={placeholder}
        >
          {footer.price}
        </Text>
      )}
    </>
  )
}

interface Label {
  isShown: boolean
  text: string
  color: PaletteName
  qaTag?: string
}

function Labels({ config }: Pick<FooterProps, 'config'>) {
  const isNew = config.has('NEW')
  const labels: Label[] = [
    { isShown: config.has('PAID'), text: 'PAID COLLECTION', color: 'red', qaTag: 'label' },
    { isShown: isNew, text: 'Baru', color: 'red' },
    { isShown: !isNew && config.has('UPDATED'), text: 'Update', color: 'blue' },
  ]
  const shown = labels.filter(({ isShown }) => isShown)
  if (shown.length === 0) return null
  return (
    <View flexDirection="row" flexWrap="wrap">
      {shown.map(({ text, color, qaTag }) => (
        <View key={text} marginRight={6}>
          <Text
            size="micro"
            fontWeight="bold"
            textTransform="uppercase"
            color={color}
            placeholder={config.has('PLACEHOLDER')}
            qaTag={qaTag}
          >
            {text}
          </Text>
        </View>
      ))}
    </View>
  )
}
