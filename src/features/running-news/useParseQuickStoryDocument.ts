import { useMemo } from 'react'
import { transformToBlockRenderer } from '@/document/engine/transformToBlockRenderer'
import { useParseToSlateNodes } from '@/document/engine/useParseToSlateNodes'
import { type QuickStoryAppearance, quickStoryRenderPlugin } from './quickStoryRenderPlugin'

interface Input {
  value: string | null | undefined
  appearance?: QuickStoryAppearance
}

/** The rendered blocks of a quick story's text, for pages that insert their own sections between them. */
export function useParseQuickStoryDocument({ value: text, appearance }: Input) {
  // `useParseToSlateNodes` would parse and render the text again for each new `plugins` array.
  const fontSize = appearance?.paragraphFontSize
  const plugins = useMemo(
    () => [quickStoryRenderPlugin({ paragraphFontSize: fontSize })],
    [fontSize],
  )
  const [nodes, value] = useParseToSlateNodes({ value: text, plugins })
  return useMemo(() => nodes && transformToBlockRenderer(nodes, value), [nodes, value])
}
