import type { ComponentProps, ReactNode } from 'react'
import { ContentInteraction } from '@/features/home/reimagined/cards/ContentInteraction'
import { CountRow } from '@/features/home/reimagined/cards/InteractionCount'
import { useWindowSize } from '@/platform/window'
import { View } from '@/uikit2'

interface Props extends Pick<ComponentProps<typeof ContentInteraction>, 'object'> {
  shareConfig?: ComponentProps<typeof ContentInteraction.ShareButton>['config']
  disableComment?: boolean
  disableLike?: boolean
  disableShare?: boolean
}

/** The bar for reacting to a story, commenting on it and sharing it. */
export const StoryInteractionView = ({
  object,
  shareConfig,
  disableComment,
  disableLike,
  disableShare,
}: Props) => (
  <ContentInteraction object={object}>
    {/* After the phone is unfolded, each `InteractionCount` has to measure again whether its text fits. */}
    <CountRow key={useWindowSize().width} paddingX={16} paddingY={8}>
      {!disableLike && (
        <Pill>
          <ContentInteraction.EmojiButton size="default" style={inset} />
        </Pill>
      )}
      {!disableComment && (
        <Pill>
          <ContentInteraction.CommentButton size="default" style={[inset, { maxWidth: '100%' }]} />
        </Pill>
      )}
      <View flex={1} />
      {!disableShare && (
        <ContentInteraction.ShareButton config={shareConfig} size="default" style={shareIcon} />
      )}
    </CountRow>
  </ContentInteraction>
)

/** Shrinks on a narrow screen, so that the share icons fit. `InteractionCount` then shows only the number. */
const Pill = ({ children }: { children: ReactNode }) => (
  <View
    minWidth={28}
    flexShrink={1}
    minHeight={28}
    borderRadius={999}
    overflow="visible"
    flexAlignItems="center"
    flexJustifyContent="center"
  >
    {children}
  </View>
)

const inset = { marginHorizontal: 4 }
const shareIcon = { padding: 4, borderRadius: 999 }
