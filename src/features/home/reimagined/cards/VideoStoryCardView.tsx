import type { VideoStory } from '@/core/data/types'
import { BaseButton, HeroMediaCard, Icon, View } from '@/uikit2'
import type { CardTrackingData } from '../trackingData'
import {
  useComposeVideoStoryMediaCardData,
  type VideoStoryCardOptions,
} from './useComposeVideoStoryMediaCardData'

interface Props {
  video: VideoStory
  options?: VideoStoryCardOptions
  index?: number
  trackingData?: CardTrackingData
}

export function VideoStoryCardView({ video, options }: Props) {
  const props = useComposeVideoStoryMediaCardData(video, options)
  return (
    <HeroMediaCard
      {...props}
      footer={options?.hideFooter ? undefined : <ActionColumn to={props.to} />}
    />
  )
}

const actions = [
  { name: 'thumb-up-line', label: 'Suka' },
  { name: 'thumb-down-line', label: 'Tidak suka' },
  { name: 'bell', label: 'Notifikasi' },
  { name: 'info', label: 'Informasi' },
] as const

/** In the card these buttons don't like or dislike the video. Each of them only opens the video's page. */
function ActionColumn({ to }: { to?: string }) {
  return (
    <View flexDirection="column" flexGap={12}>
      {actions.map(({ name, label }) => (
        <BaseButton key={name} to={to} accessibilityLabel={label} style={actionStyle}>
          <Icon name={name} size="large" tintColor="white" />
        </BaseButton>
      ))}
    </View>
  )
}

const actionStyle = {
  padding: 8,
  borderRadius: 24,
  overflow: 'hidden',
  backgroundColor: 'rgba(255, 255, 255, 0.20)',
} as const
