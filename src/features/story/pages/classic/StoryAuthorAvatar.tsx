import { StoryHelper } from '@/core/records/StoryHelper'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import { Avatar, AvatarHeader, Icon, Text, TextBox } from '@/uikit'

/** The publisher's name or, for a story without a publisher, the author's name, picture and description. */
export function StoryAuthorAvatar({ story }: { story: Pick<LoadedStory, 'author' | 'publisher'> }) {
  const { type, slug, name, avatar, description, isVerified } = StoryHelper.getHeaderData(story)
  const isUser = type === 'user'
  return (
    <AvatarHeader
      image={
        isUser && <Avatar size="big" src={avatar} name={name} qaTag="author-profile-picture" />
      }
      name={
        <Text size="small" fontWeight="bold" qaTag="author-name">
          {name}
        </Text>
      }
      badge={
        isVerified ? (
          <Icon name="verified-green" size="micro" style={{ marginLeft: 4 }} />
        ) : undefined
      }
      badgePosition="after-name"
      description={
        isUser &&
        description && (
          <TextBox clamp={2}>
            <Text size="small" colorScheme="secondary">
              {description.replaceAll('\n', ' ')}
            </Text>
          </TextBox>
        )
      }
      nameSingleLine
      alignContentToCenter
      to={`/${slug}`}
    />
  )
}
