import { Avatar } from '../../controls/avatars/Avatar'
import { Icon } from '../../core/primitives/Icon'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'
import { getLabelText, labelIcon } from '../news/newsCardLabelMaps'
import { AvatarHeader } from '../people/AvatarHeader'
import type { RunningNewsContentData } from './RunningNewsContentDataBuilder'

interface Props {
  content: RunningNewsContentData
}

export function EntryText({ content }: Props) {
  const { title, summary, configs } = content
  const placeholder = configs.has('PLACEHOLDER')
  const { link } = useTheme().common.component
  const hasSummary = Boolean(summary) && !configs.has('HIDE SUMMARY')
  return (
    <View>
      {!configs.has('HIDE AUTHOR') && <EntryAuthor content={content} />}
      <EntryLabels content={content} />
      <View marginY={10}>
        <Text
          fontWeight="bold"
          size={configs.has('TITLE LARGE SIZE') ? 'large' : 'regular'}
          placeholder={placeholder}
        >
          {title}
        </Text>
      </View>
      {hasSummary && (
        <View marginBottom={10}>
          {typeof summary === 'string' ? (
            <Text family="serif" size="large" placeholder={placeholder}>
              {summary}
            </Text>
          ) : (
            summary
          )}
        </View>
      )}
      {!configs.has('HIDE READ MORE') && (
        <View marginBottom={20}>
          <Text color={link} size="small" fontWeight="bold" placeholder={placeholder}>
            Baca Artikel Selengkapnya
          </Text>
        </View>
      )}
    </View>
  )
}

function EntryAuthor({ content: { author, configs } }: Props) {
  const { text } = useTheme().runningNews.regular
  const placeholder = configs.has('PLACEHOLDER')
  return (
    <View marginTop={10}>
      <AvatarHeader
        nameSingleLine
        alignContentToCenter
        badgePosition="after-name"
        image={
          <Avatar
            size="mini"
            bordered
            qaTag="avatar"
            src={author.avatar}
            name={author.name}
            placeholder={placeholder}
          />
        }
        name={
          <Text size="small" color={text.author} qaTag="author" placeholder={placeholder}>
            {author.name}
          </Text>
        }
        badge={
          author.flags.has('VERIFIED') && (
            <View marginLeft={6}>
              <Icon name="verified-green" size="micro" qaTag="author-verified" />
            </View>
          )
        }
      />
    </View>
  )
}

function EntryLabels({ content: { labels, configs } }: Props) {
  const { text } = useTheme().runningNews.regular
  const shown = [
    ...[...labels].map(label => ({ text: getLabelText(label), icon: labelIcon[label] })),
    { text: configs.has('ADULT CONTENT') && '18+', icon: undefined },
    { text: configs.has('DISTURBING IMAGE') && 'DISTURBING IMAGE', icon: undefined },
  ].filter(label => label.text)
  if (shown.length === 0) return null
  return (
    <View flexDirection="row" flexWrap="wrap" marginTop={10} style={{ columnGap: 4 }}>
      {shown.map(label => (
        <View key={String(label.text)} flexDirection="row" flexAlignItems="center">
          {label.icon && <Icon name={label.icon} size="x-small" />}
          <Text
            size="micro"
            fontWeight="bold"
            color={text.label}
            qaTag="label"
            placeholder={configs.has('PLACEHOLDER')}
          >
            {label.text}
          </Text>
        </View>
      ))}
    </View>
  )
}
