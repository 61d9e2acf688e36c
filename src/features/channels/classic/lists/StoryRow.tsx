import { NewsCardView, type NewsCardViewProps } from '@/features/feed/NewsCardView'
import { Separator, View } from '@/uikit'

/** A card with a line below. The list tells it its row, under which it hears that it is in view. */
export const StoryRow = (card: NewsCardViewProps) => (
  <View>
    <NewsCardView variant="REGULAR" {...card} />
    <View paddingX={12}>
      <Separator />
    </View>
  </View>
)

export const drawPlaceholderRows = (length: number, variant = 'REGULAR') =>
  Array.from({ length }, (_, place) => (
    <StoryRow key={String(place)} flashListItemType="feed" variant={variant} />
  ))
