import { Avatar } from '../../controls/avatars/Avatar'
import { Badge } from '../../controls/badges/Badge'
import { DottedRow } from '../../core/primitives/DottedRow'
import { Icon } from '../../core/primitives/Icon'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'
import type { NewsContentData } from './ContentDataBuilderV2'
import {
  authorLabelBackgroundColorMap,
  authorLabelColorMap,
  getAuthorLabelText,
  getTextSize,
} from './newsCardLabelMaps'

interface Props {
  content: NewsContentData
  variant?: string
  qaTag?: string
}

/** The author of a story, and on a small card also its date. */
export function CardAuthor({ content, variant, qaTag }: Props) {
  const theme = useTheme()
  const { author, configs } = content
  const isPlaceholder = configs.has('PLACEHOLDER')
  const hasName = !configs.has('HIDE AUTHOR')
  const badge = hasName && getAuthorLabelText(author.label)
  const size = getTextSize(variant).subTitle
  const { author: authorColor, heroSubText } = theme.newsCard.text
  const avatar = (
    <Avatar
      size="micro"
      bordered
      qaTag={qaTag && `${qaTag}-avatar`}
      src={author.profilePicture}
      name={author.profilePicture ? undefined : author.name}
      placeholder={isPlaceholder}
    />
  )
  const name = (
    <Text
      size={size}
      color={variant === 'HERO' ? heroSubText : authorColor}
      placeholder={isPlaceholder}
      numberOfLines={1}
      ellipsizeMode="tail"
      style={shrinking}
    >
      {isPlaceholder || !author.name ? 'Sedang memuat...' : author.name}
    </Text>
  )
  const authorRow = (
    <View
      flexDirection="row"
      flexWrap="wrap"
      flexAlignItems="center"
      flexShrink={1}
      style={{ rowGap: 4 }}
    >
      {badge && author.label && (
        <View marginRight={10}>
          <Badge
            size="xs"
            text={badge}
            backgroundColor={authorLabelBackgroundColorMap[author.label]}
            color={authorLabelColorMap[author.label]}
            textStyle={{ fontWeight: 'medium' }}
          />
        </View>
      )}
      <View flexDirection="row" flexAlignItems="center" maxWidth="100%">
        {!configs.has('HIDE AVATAR') && <View paddingRight={6}>{avatar}</View>}
        {hasName && name}
        {hasName && author.flags.has('VERIFIED') && (
          <View marginLeft={4}>
            <Icon name="verified-round" size="micro" />
          </View>
        )}
      </View>
    </View>
  )
  const containerProps = { marginTop: 6, paddingRight: 24, qaTag: qaTag && `${qaTag}-author` }
  const dateTextProps = { size, color: theme.newsCard.text.footer }
  const date = variant === 'SMALL' && (
    <Text {...dateTextProps} placeholder={isPlaceholder} qaTag={qaTag && `${qaTag}-date`}>
      {content.date}
    </Text>
  )
  if (date && hasName) {
    return (
      <View {...containerProps}>
        <DottedRow dot={dateTextProps}>
          {authorRow}
          {date}
        </DottedRow>
      </View>
    )
  }
  return (
    <View {...containerProps} flexDirection="row" flexAlignItems="center">
      {authorRow}
      {date}
    </View>
  )
}

const shrinking = { flexShrink: 1 }
