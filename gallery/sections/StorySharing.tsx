import { useState } from 'react'
import { InstagramCard } from '@/features/sharing/instagram/InstagramCard'
import { InstagramStoryShareModal } from '@/features/sharing/instagram/InstagramStoryShareModal'
import { useShareSheet } from '@/features/sharing/reimagined/useShareSheet'
import { DirectShareView } from '@/features/sharing/slider/DirectShareView'
import { ShareModal } from '@/features/sharing/slider/ShareModal'
import { StickyShareButton } from '@/features/sharing/slider/StickyShareButton'
import type { SharedContent } from '@/features/sharing/slider/useShareModalConfig'
import { usualShareKeys } from '@/features/sharing/slider/useShareSlider'
import { MinistryReportProvider } from '@/features/widgets/ministry-report/MinistryReportProvider'
import { settings } from '@/settings'
import { AlertProvider } from '@/shell/alerts/first'
import { AlertBannerProvider } from '@/shell/alerts/second'
import { Button, getTheme, View } from '@/uikit'
import { ThemeProvider, useTheme } from '@/uikit/core/theme/ThemeProvider'
import { BottomSheetProvider } from '@/uikit2'
import { picture } from '../pictures'
import { Sample } from '../Sample'
import { SandboxData } from '../SandboxData'

/** The share sheets and bars, and every card for Instagram Stories. */
export default function StorySharing() {
  return (
    <SandboxData>
      <MinistryReportProvider>
        <AlertProvider>
          <AlertBannerProvider>
            <BottomSheetProvider>
              <Samples />
            </BottomSheetProvider>
          </AlertBannerProvider>
        </AlertProvider>
      </MinistryReportProvider>
    </SandboxData>
  )
}

const contents: SharedContent[] = [
  { type: 'STORY', slug: 'terbit-sejam' },
  { type: 'QUICK_STORY', slug: '5yxUz' },
  { type: 'VIDEO_STORY', id: '66120300' },
  { type: 'LORVANTA_PLUS', slug: 'uang-dan-kita' },
  { type: 'RUNNING_NEWS', slug: 'letusan-gunung-sanggara' },
  { type: 'OTHERS', path: '/trending', title: 'Yang sedang ramai' },
]
const texts = {
  title: 'Letusan Gunung Sanggara',
  description: 'Kolom abu terlihat sejak subuh. Warga tiga desa di lereng timur mulai mengungsi.',
  image: picture('gunung-sanggara'),
}
const cards = [
  { type: 'STORY', slug: 'terbit-sejam' },
  { type: 'COLLECTION', slug: 'menuju-lereng' },
  { type: 'RUNNING_NEWS', slug: 'letusan-gunung-sanggara' },
  { type: 'TOPIC', slug: 'jejak-garam' },
  { type: 'AUDIO_STORY', slug: 'aud-1' },
  { type: 'MINISTRY_REPORT', slug: 'zudodozirozi' },
  { type: 'MINISTRY_REPORT_DETAIL', slug: 'kementerian-kelautan' },
].map(card => ({ ...texts, ...card }))
const topic = {
  type: 'TOPIC',
  slug: 'jejak-garam',
  shareSlug: 'topic/jejak-garam',
  title: 'Jejak Garam',
}
const allKeys = new Set(['INSTAGRAM', ...usualShareKeys] as const)

function Samples() {
  const { common } = useTheme()
  return (
    <View style={{ gap: 32 }}>
      <Sample name="ShareModal">
        <View flexDirection="row" flexWrap="wrap" style={{ gap: 8 }}>
          {contents.map(content => (
            <Sheet key={content.type} content={content} />
          ))}
        </View>
      </Sample>
      <Sample name="DirectShareView">
        <DirectShareView
          {...topic}
          appearance={{ textColor: common.component.text }}
          style={{ marginTop: 0 }}
        />
      </Sample>
      <Sample name="StickyShareButton" isWide>
        <View height={100}>
          <StickyShareButton {...topic} description="Bagikan Topik" />
        </View>
      </Sample>
      {cards.map(card => (
        <Card key={card.type} card={card} />
      ))}
    </View>
  )
}

function Sheet({ content }: { content: SharedContent }) {
  const [isVisible, setIsVisible] = useState(false)
  const hasCard = 'slug' in content && content.type !== 'QUICK_STORY'
  const config = hasCard ? allKeys : usualShareKeys
  return (
    <>
      <Button
        variant="line"
        size="small"
        qaTag={`sheet-${content.type}`}
        onClick={() => setIsVisible(true)}
      >
        {content.type}
      </Button>
      <ShareModal
        data={content}
        options={{ isVisible, config, onCloseModal: () => setIsVisible(false) }}
      />
    </>
  )
}

function Card({ card }: { card: (typeof cards)[number] }) {
  const [isVisible, setIsVisible] = useState(false)
  const { shareActionHandler } = useShareSheet({ ...card, shareSlug: card.slug })
  return (
    <Sample name={`Instagram card ${card.type}`}>
      <View flexDirection="row" style={{ gap: 8 }}>
        <Button
          variant="line"
          size="small"
          qaTag={`classic-${card.type}`}
          onClick={() => setIsVisible(true)}
        >
          Classic sheet
        </Button>
        <Button
          variant="line"
          size="small"
          qaTag={`default-${card.type}`}
          onClick={() => shareActionHandler('INSTAGRAM')}
        >
          Bottom sheet
        </Button>
      </View>
      <View height={480} qaTag={`card-${card.type}`} style={{ overflow: 'hidden' }}>
        <View style={halfSize}>
          <ThemeProvider theme={getTheme('default-light')}>
            <InstagramCard {...card} onLoadEnd={() => {}} />
          </ThemeProvider>
        </View>
      </View>
      <InstagramStoryShareModal
        {...card}
        shareUrl={`https://${settings.OWN_WEB_HOST}/${card.slug}`}
        isVisible={isVisible}
        handleSwipeClosed={() => setIsVisible(false)}
      />
    </Sample>
  )
}

const halfSize = {
  position: 'absolute',
  transform: [{ scale: 0.5 }],
  transformOrigin: 'top left',
} as const
