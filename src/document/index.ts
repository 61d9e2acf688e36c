// Exports the whole document library. The app and its editor import the single files instead, because importing this
// one would load Slate, which code that only reads or converts documents doesn't need.
import { commonOnKeyDown } from './core/commonOnKeyDown'
import { onPressLeftOrRightOnInlineElement } from './core/onPressLeftOrRightOnInlineElement'

export { CodePlugin } from './blocks/CodePlugin'
export { EmbedPlugin } from './blocks/EmbedPlugin'
export { EventEmitterPlugin } from './blocks/EventEmitterPlugin'
export { ImagePlugin } from './blocks/ImagePlugin'
export { InternalVideoPlugin } from './blocks/InternalVideoPlugin'
export { LinkPlugin } from './blocks/LinkPlugin'
export { ListPlugin } from './blocks/ListPlugin'
export { QnAPlugin } from './blocks/QnAPlugin'
export { QuotePlugin } from './blocks/QuotePlugin'
export { SEOEmbedPlugin } from './blocks/SEOEmbedPlugin'
export { TablePlugin } from './blocks/TablePlugin'
export { TextFormattingPlugin } from './blocks/TextFormattingPlugin'
export { ToCPlugin } from './blocks/ToCPlugin'
export { VideoStoryPlugin } from './blocks/VideoStoryPlugin'
export { convertSlate44To58 } from './convertSlate44To58'
export { convertSlate58To44 } from './convertSlate58To44'
export { CorePlugin } from './core/CorePlugin'
export * from './ElementType'
export {
  composeDecorate,
  composeDecorateHandler,
  composeNormalizer,
  composeOnDomBeforeInput,
  composeOnKeyDown,
} from './frame/composeHandlers'
export { composeRenderElement, composeRenderLeaf } from './frame/composeRenderers'
export { createDocumentEditor } from './frame/createDocumentEditor'
export { NodeHelper } from './frame/NodeHelper'
export * from './frame/utils'
export { withSchema } from './frame/withSchema'
export { MentionPlugin } from './mentions/MentionPlugin'
export { MentionUtils } from './mentions/MentionUtils'
export { PlainSerializerPlugin } from './serialiser/PlainSerializerPlugin'
export { TrimValuePlugin } from './serialiser/TrimValuePlugin'
export { URLDecoratorPlugin } from './serialiser/URLDecoratorPlugin'
export { TypoDetectorPlugin } from './typo/TypoDetectorPlugin'

/**
 * A plain object that gives access to both key handlers, for example as
 * `onKeyDown.commonOnKeyDown`. Neither is exported under its own name, so renaming a field here
 * changes what users of the library have to write. The object itself can't be called, so code that
 * needs a handler has to pick one of the fields.
 */
export const onKeyDown = { commonOnKeyDown, onPressLeftOrRightOnInlineElement }
