/*
 * Shows a text cut to a number of lines, with a link that expands and collapses it. Two invisible
 * copies, a single dash and the whole text, report their heights after layout, and from these the
 * component decides whether to render the link.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { LabelLink, Text } from '@/uikit'

interface Props {
  text: string
  numberOfLines?: number
  showMoreButtonText?: string
  showLessButtonText?: string
  /** Called on expanding and on collapsing. */
  onClickShowMore?: () => void
}

const textProps = { size: 'small', family: 'serif' } as const

export function ShowMoreText({
  text,
  numberOfLines = 3,
  showMoreButtonText = 'Tampilkan lebih banyak',
  showLessButtonText = 'Tampilkan lebih sedikit',
  onClickShowMore,
}: Props) {
  const [isExpanded, setExpanded] = useState(false)
  // The number of lines is computed from two heights, because a browser doesn't report the lines of a text.
  const [wholeHeight, setWholeHeight] = useState(0)
  // Measured from one dash in the same text style. Both measured texts must keep sharing
  // textProps, or the division below is off.
  const [lineHeight, setLineHeight] = useState(0)
  // Before the first layout the height is 0, and the check avoids dividing by it. Rounding absorbs
  // fractions of a pixel: 81 / 20 = 4.05 counts as 4 lines.
  const hasToggle = lineHeight > 0 && Math.round(wholeHeight / lineHeight) >= numberOfLines
  const toggle = () => {
    setExpanded(!isExpanded)
    onClickShowMore?.()
  }
  return (
    <View style={styles.column}>
      <View aria-hidden pointerEvents="none" style={styles.measure}>
        <Text
          {...textProps}
          onLayout={({ nativeEvent }) => setLineHeight(nativeEvent.layout.height)}
        >
          -
        </Text>
        <Text
          {...textProps}
          onLayout={({ nativeEvent }) => setWholeHeight(nativeEvent.layout.height)}
        >
          {text}
        </Text>
      </View>
      <Text {...textProps} numberOfLines={isExpanded ? undefined : numberOfLines}>
        {text}
      </Text>
      {hasToggle && (
        <LabelLink onClick={toggle}>
          <View style={styles.toggle}>
            <Text {...textProps} color="blue">
              {isExpanded ? showLessButtonText : showMoreButtonText}
            </Text>
          </View>
        </LabelLink>
      )}
    </View>
  )
}

/**
 * `measure` is as wide as the column, so its text wraps like the visible one, and its absolute
 * position keeps it from taking up space.
 */
const styles = StyleSheet.create({
  column: { overflow: 'hidden' },
  toggle: { paddingTop: 8, paddingBottom: 16 },
  measure: { position: 'absolute', top: 0, left: 0, right: 0, opacity: 0 },
})
