import { Icon } from '../../core/primitives/Icon'
import { View } from '../../core/primitives/View'
import type { VideoStoryAuthor } from './videoStoryTypes'

export function VerifiedMark({ author, qaTag }: { author?: VideoStoryAuthor; qaTag?: string }) {
  if (!author?.flags?.has('VERIFIED')) return null
  return (
    <View marginLeft={6}>
      <Icon name="verified-round" size="micro" qaTag={qaTag} />
    </View>
  )
}
