import { NewsCardView, type NewsCardViewProps } from '@/features/feed/NewsCardView'
import { Separator, View } from '@/uikit'

/** A card with a line below it. `FeedList` adds the `index` prop, which the card's impression tracking needs. */
export const StoryRow = (card: NewsCardViewProps) => (
  <View>
    <NewsCardView variant="REGULAR" {...card} />
    <View paddingX={12}>
      <Separator />
    </View>
  </View>
)

export const renderPlaceholderRows = (length: number, variant = 'REGULAR') =>
  Array.from({ length }, (_, index) => (
    <StoryRow key={String(index)} flashListItemType="feed" variant={variant} />
  ))
