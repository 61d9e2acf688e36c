import type { StoryMini } from '@/core/data/types'
import { getStoryPath } from '@/core/records/cardRecords'
import { NewsCardView } from '@/features/feed/NewsCardView'

interface Props {
  /** If undefined, the card shows its loading state. */
  story?: StoryMini
  /** A value of `CardNames`, for the card's events. */
  cardName: string
  /** Called when the card is opened, before the card sends its own `CLICK_URL` event. */
  onNavigate?: () => void
}

/** A small card of another story, inside a text. */
export const EmbeddedStoryCard = ({ story, cardName, onNavigate }: Props) => (
  <NewsCardView
    variant="SMALL"
    hideFooter
    config={embedConfig}
    story={story}
    trackingData={{ cardName, urlLink: story && getStoryPath(story) }}
    onNavigate={onNavigate}
  />
)

const embedConfig = new Set(['EMBED', 'ROUNDED', 'HIDE AVATAR', 'HIDE DATE'])
