import { Avatar } from '../../controls/avatars/Avatar'
import { Badge } from '../../controls/badges/Badge'
import { Icon } from '../../core/primitives/Icon'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'
import { AvatarHeader } from '../people/AvatarHeader'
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

/** Who wrote the story, and on a small card also when. */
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
    >
      {isPlaceholder || !author.name ? 'Sedang memuat...' : author.name}
    </Text>
  )
  const afterName = (
    <>
      {hasName && author.flags.has('VERIFIED') && (
        <View marginLeft={4}>
          <Icon name="verified-round" size="micro" />
        </View>
      )}
      {variant === 'SMALL' && (
        <>
          {hasName && (
            <View marginX={6}>
              <Text size={size} color={theme.newsCard.text.footer}>
                ·
              </Text>
            </View>
          )}
          <Text
            size={size}
            color={theme.newsCard.text.footer}
            placeholder={isPlaceholder}
            qaTag={qaTag && `${qaTag}-date`}
          >
            {content.date}
          </Text>
        </>
      )}
    </>
  )
  return (
    <View
      flexDirection="row"
      flexAlignItems="center"
      marginTop={6}
      paddingRight={16}
      qaTag={qaTag && `${qaTag}-author`}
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
      <View flex={1}>
        <AvatarHeader
          nameSingleLine
          alignContentToCenter
          avatarPaddingRight={6}
          badgePosition="after-name"
          image={!configs.has('HIDE AVATAR') && avatar}
          name={hasName && name}
          badge={afterName}
        />
      </View>
    </View>
  )
}
