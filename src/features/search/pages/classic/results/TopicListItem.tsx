import type { Topic } from '@/core/data/types'
import { t } from '@/shell/texts'
import { Avatar, AvatarHeader, Text } from '@/uikit'

export const getTopicData = ({ id, name, slug, coverMedia }: Topic) => ({
  id,
  name,
  slug,
  cover: coverMedia?.externalURL ?? '',
})

interface Props {
  topic?: ReturnType<typeof getTopicData>
  to?: string
  onNavigateTo?: () => void
  placeholder?: boolean
}

export const TopicListItem = ({ topic, placeholder, ...link }: Props) => (
  <AvatarHeader
    {...link}
    nameSingleLine
    alignContentToCenter
    avatarPaddingRight={6}
    image={
      <Avatar qaTag="avatar" src={topic?.cover} name={topic?.name} placeholder={placeholder} />
    }
    name={
      <Text qaTag="name" size="small" fontWeight="medium" placeholder={placeholder}>
        {placeholder ? t('common:loading', 'Sedang memuat') : topic?.name}
      </Text>
    }
  />
)

export const TopicListItemView = (props: { topic: Topic; onNavigateTo?: () => void }) => (
  <TopicListItem
    topic={getTopicData(props.topic)}
    to={`/topic/${props.topic.slug}`}
    onNavigateTo={props.onNavigateTo}
  />
)
