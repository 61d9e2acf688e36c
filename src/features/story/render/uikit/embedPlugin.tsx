import type { RenderPlugin } from '@/document/engine/types'
import type { EmbedOptions } from '../uikit2/EmbedOptions'
import { embedPlugin as embedPluginV2 } from '../uikit2/embedPlugin'
import { AutoEmbedView, type EmbeddedStoryRef } from './AutoEmbedView'

export interface ClassicEmbedOptions extends Omit<EmbedOptions, 'qna'> {
  /** Learns which story stands inside the text, for the page's reports. */
  embededStoryRef?: EmbeddedStoryRef
}

/** Everything in a story that isn't text or a picture and has no plugin of its own. */
export function embedPlugin({
  embededStoryRef,
  ...options
}: ClassicEmbedOptions = {}): RenderPlugin {
  const { renderNode: drawEmbed } = embedPluginV2({ ...options, framesVideos: true })
  return {
    renderNode(props, editor, next) {
      switch (props.node.type) {
        case 'qna':
        case 'recipe':
          return next()
        case 'auto_embed_story':
          return (
            <AutoEmbedView storyID={options.story?.id ?? ''} embededStoryRef={embededStoryRef} />
          )
        default:
          return drawEmbed?.(props, editor, next)
      }
    },
  }
}
