import type { Collection } from '@/core/data/types'
import { DirectShareView } from '@/features/sharing/slider/DirectShareView'
import { generateAdditionalText, ShareMessageType } from '@/features/sharing/taggedShareData'
import { CardTypes } from '@/tracking/constants'
import { Track } from '@/tracking/layer'
import { formatDate, Icon, RunningNewsHeroCard, Text, View } from '@/uikit'
import { isRunningNewsLive } from '../../classic/isRunningNewsLive'
import { RunningNewsNotificationButton } from '../../classic/RunningNewsNotificationButton'

interface Props {
  collection: Collection | undefined
  loading: boolean
  flashListItemType?: string
}

/**
 * The head of a thread's page in the classic interface: its cover, its title, the share buttons and the button for
 * notifications.
 */
export function ThreadHero({ collection, loading }: Props) {
  const [isLive, updatedAt] = isRunningNewsLive(collection)
  const configs = new Set<string>()
  if (loading) configs.add('PLACEHOLDER')
  if (!loading && collection?.isPinned) configs.add('PINNED')
  if (!loading && isLive) configs.add('LIVE')
  const date = formatDate(updatedAt, 'd MMMM yyyy, H:mm', {
    withTimeZoneSuffix: true,
    withoutDistance: true,
  })

  const footer = (
    <>
      <RunningNewsShareBar collection={collection} />
      {collection && (
        <>
          <View flexDirection="row" flexAlignItems="center" marginTop={20} marginBottom={28}>
            <Icon name="clock" size="micro" tintColor="white" style={{ marginRight: 6 }} />
            <Text size="micro" fontWeight="medium" color="white" qaTag="breakingnews-updatedAt">
              {`Updated ${date}`}
            </Text>
          </View>
          <RunningNewsNotificationButton
            id={collection.id}
            isPinned={collection.isPinned === true}
            index={1}
            tracker={{ additional_info: collection.id }}
          />
        </>
      )}
    </>
  )
  return (
    <RunningNewsHeroCard
      title={loading ? 'Placeholder' : (collection?.title ?? '')}
      summary={loading ? 'Placeholder' : (collection?.description ?? '')}
      image={{ src: collection?.coverMedia?.externalURL ?? '', width: 0, height: 0 }}
      configs={configs}
      footer={footer}
    />
  )
}

function RunningNewsShareBar({ collection }: Pick<Props, 'collection'>) {
  const { slug, title, description, coverMedia } = collection ?? {}
  const image = coverMedia?.externalURL ?? undefined
  return (
    <Track part={{ card: CardTypes.SINGLE_CARD }}>
      <DirectShareView
        title={title ?? ''}
        message={generateAdditionalText(ShareMessageType.RUNNING_NEWS).trim()}
        shareSlug={`breakingnews/${slug}`}
        urlShareSpace="space"
        // With this type `InstagramCard` shows `image`, the thread's cover.
        type={image && 'RUNNING_NEWS'}
        slug={slug}
        image={image}
        style={{ pointerEvents: title && description ? 'auto' : 'none' }}
      />
    </Track>
  )
}
