/*
 * Shows the video story cards filled in and while loading, then the announcement and onboarding
 * cards. The filled cards share an author, and two of them a long title. Widths are set on the
 * card itself for `VideoStoryCard`, and by a surrounding `View` for the narrow embed cards.
 */
import {
  Space,
  VideoStoryAnnouncementCard,
  VideoStoryCard,
  VideoStoryEmbedCard,
  VideoStoryOnboardingCard,
  View,
} from '@/uikit'
import { picture } from '../pictures'
import { Sample } from '../Sample'

/**
 * Shared by three cards. The wide one spreads it into a new object to add an avatar, which leaves
 * this one unchanged for the others.
 */
const author = { name: 'Sari Wulandari Kusuma Dewi', flags: new Set(['VERIFIED']) }
const title = 'Sehari di pasar terapung, dari subuh sampai perahu terakhir pulang'
/**
 * Footer text for the loading cards, which get neither picture nor path. Only the embed card is
 * also given the `PLACEHOLDER` config.
 */
const loading = { title: 'Sedang memuat', author: { name: 'Sedang memuat' } }

/**
 * `new Date('2026-02-14')` is midnight in UTC, so a card that formats it in local time would show
 * 13 February anywhere west of UTC.
 */
export default function FirstVideoStories() {
  return (
    <>
      <Sample name="VideoStoryCard: pinned, while loading">
        <Space direction="horizontal" size={12}>
          <VideoStoryCard
            image={picture('pasar-a')}
            path="/sari/video/1"
            width={180}
            duration={65_000}
            configs={new Set(['PINNED'])}
            footer={{ title, author }}
          />
          <VideoStoryCard width={180} footer={loading} />
        </Space>
      </Sample>
      <Sample name="VideoStoryEmbedCard: narrow, while loading">
        <Space direction="horizontal" size={12}>
          <View width={184}>
            <VideoStoryEmbedCard
              image={picture('pasar-a')}
              path="/sari/video/1"
              footer={{ title: 'Pasar terapung', author, date: new Date('2026-02-14') }}
            />
          </View>
          <View width={184}>
            <VideoStoryEmbedCard configs={new Set(['PLACEHOLDER'])} footer={loading} />
          </View>
        </Space>
      </Sample>
      <Sample name="VideoStoryEmbedCard: wide">
        <VideoStoryEmbedCard
          image={picture('pantai-b')}
          footer={{
            title,
            author: { ...author, avatar: picture('potret-sari') },
            date: new Date('2026-02-14'),
          }}
        />
      </Sample>
      <Sample name="VideoStoryAnnouncementCard">
        <VideoStoryAnnouncementCard headerImageSrc={picture('panggung-a')} />
      </Sample>
      <Sample name="VideoStoryOnboardingCard">
        <View height={720}>
          <VideoStoryOnboardingCard backgroundImageSrc={picture('panggung-a')} />
        </View>
      </Sample>
    </>
  )
}
