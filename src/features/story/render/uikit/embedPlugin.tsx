import type { RenderPlugin } from '@/document/engine/types'
import type { EmbedOptions } from '../uikit2/EmbedOptions'
import { embedPlugin as embedPluginV2 } from '../uikit2/embedPlugin'
import { AutoEmbedView, type EmbeddedStoryRef } from './AutoEmbedView'

export interface ClassicEmbedOptions extends Omit<EmbedOptions, 'qna'> {
  /** `AutoEmbedView` writes the embedded story's id and URL into this map, for the page's tracking events. */
  embededStoryRef?: EmbeddedStoryRef
}

/** Renders all blocks of a story except texts, pictures and the types that have a separate plugin. */
export function embedPlugin({
  embededStoryRef,
  ...options
}: ClassicEmbedOptions = {}): RenderPlugin {
  const { renderNode: renderEmbed } = embedPluginV2({ ...options, rendersYoutubeInIframe: true })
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
          return renderEmbed?.(props, editor, next)
      }
    },
  }
}
