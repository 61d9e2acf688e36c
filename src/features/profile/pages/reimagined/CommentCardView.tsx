import type { Comment } from '@/core/data/types'
import { CommentRenderer } from '@/uikit'
import { Avatar, BaseButton, Text, Thumbnail, useUikit, View } from '@/uikit2'
import { describeCommented, NO_PICTURE } from '../lists/describeCommented'

/** A comment with a link to the story that it belongs to. */
export function CommentCardView({ data: { author, object, document } }: { data: Comment }) {
  const { toCDN } = useUikit()
  const { title, path, image } = describeCommented(object)
  return (
    <View paddingX={20} paddingY={16} flexGap={8} backgroundColorScheme="primary">
      <View flexDirection="row" flexAlignItems="flex-start" flexGap={12}>
        <BaseButton to={`/${author?.username}`} accessibilityLabel="Buka profil">
          <Avatar
            size="medium"
            rounded
            imageUrl={author?.profilePictureMedia?.externalURL || NO_PICTURE}
          />
        </BaseButton>
        <BaseButton
          to={path}
          style={{ flex: 1, flexDirection: 'row', alignItems: 'flex-start', gap: 12 }}
        >
          <Text size="small" style={{ flex: 1 }}>
            <Text size="small" fontWeight="bold">
              {author?.name}
            </Text>
            {' Mengomentari '}
            <Text size="small" fontWeight="bold">
              {title}
            </Text>
          </Text>
          <Thumbnail
            src={image && toCDN(image, 'good', 128, [1, 1])}
            width={64}
            aspectRatio={[1, 1]}
          />
        </BaseButton>
      </View>
      <CommentRenderer value={document?.document} />
    </View>
  )
}
