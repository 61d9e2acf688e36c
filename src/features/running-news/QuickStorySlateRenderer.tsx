import { View } from '@/uikit2'
import type { QuickStoryAppearance } from './quickStoryRenderPlugin'
import { useParseQuickStoryDocument } from './useParseQuickStoryDocument'

interface Props {
  /** As stored. */
  document: string | null | undefined
  appearance?: QuickStoryAppearance
}

/** The text of a quick story, in the place of a card's caption. */
export function QuickStorySlateRenderer({ document, appearance }: Props) {
  const blocks = useParseQuickStoryDocument({ value: document, appearance })
  return blocks && <View width="100%">{blocks.map(({ node }) => node)}</View>
}
