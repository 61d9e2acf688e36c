import { Icon } from '../../core/primitives/Icon'
import { LabelLink } from '../../core/primitives/LabelLink'
import { View } from '../../core/primitives/View'
import { matchFacebookURL } from '../../core/utils/siteMatchers'
import { Thumbnail } from '../../media/Thumbnail'
import { CardContent } from './CardContent'
import type { NewsCardProps } from './newsCardTypes'
import { firstSource, useCardPicture } from './useCardPicture'

export const RegularNewsCard = (props: NewsCardProps) => (
  <RowNewsCard {...props} displayedSize={80} fetchedWidth={160} />
)

export const SmallNewsCard = (props: NewsCardProps) => (
  <RowNewsCard {...props} displayedSize={60} fetchedWidth={200} />
)

interface Props extends NewsCardProps {
  /** The width and height of the picture. */
  displayedSize: number
  fetchedWidth: number
}

/** A story card with the picture to the right of the text. */
function RowNewsCard({ image, displayedSize, fetchedWidth, handler: _unused, ...props }: Props) {
  const { configs, path } = props.content
  const source = firstSource(image)
  const isFacebookPost = Boolean(matchFacebookURL(source))
  const picture = useCardPicture(props.content, { source, width: fetchedWidth, ratio: [1, 1] })
  return (
    <View flexDirection="row">
      <View flex={1}>
        <CardContent {...props} />
      </View>
      {!configs.has('HIDE IMAGE') && (
        <View paddingLeft={16} paddingBottom={isFacebookPost ? 100 : 0}>
          <LabelLink
            label="Buka konten"
            to={path}
            disabled={configs.has('DISABLE NAVIGATION')}
            onClick={() => props.onNavigate?.('thumbnail')}
          >
            <Thumbnail
              {...picture}
              variant="square"
              size={displayedSize}
              rounded={!configs.has('STRAIGHT THUMBNAIL')}
              {...(isFacebookPost ? {} : getThumbnailIcon(configs))}
            />
          </LabelLink>
        </View>
      )}
    </View>
  )
}

const contentIcons = [
  ['HAS VIDEO', 'news-card-video-v2'],
  ['HAS POLLING', 'news-card-polling-v2'],
  ['HAS GALLERY', 'news-card-gallery-v2'],
]

function getThumbnailIcon(configs: ReadonlySet<string>) {
  if (configs.has('DISTURBING IMAGE')) return { icon: <Icon name="eye-off" tintColor="white" /> }
  const contentIcon = contentIcons.find(([flag]) => configs.has(flag))
  return contentIcon
    ? ({ icon: <Icon name={contentIcon[1]} />, iconPosition: 'bottom-left' } as const)
    : {}
}
