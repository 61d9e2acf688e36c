import type { ReactNode } from 'react'
import type { QuickStory, StoryMini } from '@/core/data/types'
import { colors, useTheme, View } from '@/uikit2'
import { ContentInteraction } from './ContentInteraction'
import { StoryCardFooterConfigs } from './StoryCardFooterConfigs'

export type StoryCardFooterProps = { configs?: ReadonlySet<StoryCardFooterConfigs> } & (
  | { type: 'STORY'; story: StoryMini }
  | { type: 'QUICK_STORY'; story: QuickStory }
)

/** The pills and icons under a card. Nothing at all when each of them is switched off. */
export function StoryCardFooter(props: StoryCardFooterProps) {
  const background = colors[useTheme().common.background.secondary]
  const { share, like, comment } = getControls(props)
  if (!share && !like && !comment) return null
  return (
    <ContentInteraction object={toObject(props)}>
      <View width="100%" flexDirection="row" flexAlignItems="center" flexGap={6}>
        {like && (
          <Pill>
            <ContentInteraction.EmojiButton />
          </Pill>
        )}
        {comment && (
          <Pill>
            <ContentInteraction.CommentButton style={{ maxWidth: '100%' }} />
          </Pill>
        )}
        <View flex={1} />
        {share && (
          <ContentInteraction.ShareButton
            config={shareMedia}
            style={{ padding: 4, borderRadius: 14, backgroundColor: background }}
          />
        )}
      </View>
    </ContentInteraction>
  )
}

const shareMedia = new Set(['WHATSAPP', 'INSTAGRAM', 'COPY-TO-CLIPBOARD', 'MORE'] as const)

function Pill({ children }: { children: ReactNode }) {
  return (
    <View
      minWidth={28}
      flexShrink={1}
      height={28}
      paddingX={4}
      borderRadius={16}
      flexAlignItems="center"
      flexJustifyContent="center"
      backgroundColor={useTheme().common.background.secondary}
    >
      {children}
    </View>
  )
}

function toObject(props: StoryCardFooterProps) {
  return props.type === 'STORY'
    ? { type: props.type, data: props.story }
    : { type: props.type, data: props.story }
}

function getControls({ configs, ...content }: StoryCardFooterProps) {
  const switches = content.type === 'STORY' ? content.story : undefined
  return {
    share: !configs?.has(StoryCardFooterConfigs.DISABLE_SHARE) && !switches?.isDisableShare,
    like: !configs?.has(StoryCardFooterConfigs.DISABLE_LIKE) && !switches?.isDisableLike,
    comment: !configs?.has(StoryCardFooterConfigs.DISABLE_COMMENT) && !switches?.isDisableComment,
  }
}
