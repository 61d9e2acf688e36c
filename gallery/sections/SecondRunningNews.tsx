import {
  RunningNewsCard,
  RunningNewsMediaCard,
  Separator,
  SnapThumbnail,
  Text,
  View,
} from '@/uikit2'
import { picture } from '../pictures'

const media = { imageUrl: picture('gempa-1'), ratio: [5, 7] } as const
const content = {
  title: 'Gempa Cianjur: Warga Kembali ke Rumah',
  caption: {
    type: 'summary-markdown',
    summary: 'Jalan menuju tiga desa sudah dibuka dan listrik kembali menyala sejak pagi.',
  },
  lastUpdateDate: '2024-01-05T07:30:00Z',
  period: { from: '2024-01-05T07:30:00Z', to: '2024-02-20T07:30:00Z' },
} as const

export default function SecondRunningNews() {
  return (
    <View style={{ marginHorizontal: -16 }}>
      <RunningNewsCard
        variant="compartment-header"
        to="/breakingnews/gempa"
        isLive
        media={media}
        content={content}
        notification={{ isFollowed: false }}
      />
      <Separator size="small" />
      <RunningNewsCard
        variant="main-header"
        isLive
        media={media}
        content={content}
        notification={{ isFollowed: false }}
      />
      <Separator size="small" />
      <RunningNewsCard variant="card" to="/breakingnews/gempa" media={media} content={content} />
      <View paddingX={20}>
        <RunningNewsMediaCard date="last-update">
          <Text>Listrik menyala di semua desa.</Text>
        </RunningNewsMediaCard>
        <RunningNewsMediaCard date={new Date(Date.now() - 2 * 3600 * 1000)}>
          <Text>Bantuan tiba dengan dua truk.</Text>
        </RunningNewsMediaCard>
      </View>
      <View flexDirection="row" flexGap={12} padding={20}>
        <SnapThumbnail item={{ imageUrl: media.imageUrl, title: 'Gempa', status: 'LIVE' }} />
        <SnapThumbnail item={{ imageUrl: picture('stadion-1'), title: 'Bola malam ini' }} />
        <SnapThumbnail
          item={{ imageUrl: picture('kopi-2'), title: 'Kopi', status: 'FINISHED' }}
          loading
        />
      </View>
    </View>
  )
}
