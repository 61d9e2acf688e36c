import { View } from '@/uikit2'
import type { QuickStoryAppearance } from './quickStoryRenderPlugin'
import { useParseQuickStoryDocument } from './useParseQuickStoryDocument'

interface Props {
  /** The document as it is stored, in JSON. */
  document: string | null | undefined
  appearance?: QuickStoryAppearance
}

/** The text of a quick story, for its cards and snaps. */
export function QuickStorySlateRenderer({ document, appearance }: Props) {
  const blocks = useParseQuickStoryDocument({ value: document, appearance })
  return blocks && <View width="100%">{blocks.map(({ node }) => node)}</View>
}
