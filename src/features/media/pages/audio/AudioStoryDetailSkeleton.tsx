/*
 * Placeholder for the audio detail page while its story loads. It follows the order of the real
 * sections, with thumbnail, title, player, description, small print and two buttons, so that
 * little moves when the content replaces it.
 */
import { AudioStoryPlayer, Space, Text, Thumbnail, View } from '@/uikit'
import { RunningTextButton } from './RunningTextButton'

/**
 * One shared Set, so that the player gets the same `configs` on each render.
 */
const asPlaceholder = new Set(['PLACEHOLDER'])

export const AudioStoryDetailSkeleton = () => (
  <View padding={24} qaTag="audio-story-skeleton">
    <Space direction="vertical" size={20}>
      <Thumbnail variant="wide" rounded />
      <Text placeholder size="extra-large" textAlign="center">
        Sedang memuat judul audio
      </Text>
      <AudioStoryPlayer media={{}} configs={asPlaceholder} />
      <Text placeholder size="small" numberOfLines={3}>
        {'Sedang memuat deskripsi audio. '.repeat(6)}
      </Text>
      <Text placeholder size="micro">
        Sedang memuat keterangan audio
      </Text>
      <View flexDirection="row" style={{ gap: 8 }}>
        <RunningTextButton block disabled />
        <RunningTextButton block disabled />
      </View>
    </Space>
  </View>
)
