import { Children, memo } from 'react'
import { View, type ViewProps } from '../../core/primitives/View'

const alignments = { left: 'flex-start', center: 'center', right: 'flex-end' } as const

interface TagsProps extends ViewProps {
  contentPosition?: keyof typeof alignments
}

/** Lays out tags in rows that wrap. */
export const Tags = memo(function Tags({ contentPosition, children, ...others }: TagsProps) {
  return (
    <View
      flexDirection="row"
      flexWrap="wrap"
      flexAlignItems="flex-start"
      flexJustifyContent={alignments[contentPosition ?? 'left'] ?? alignments.left}
      marginBottom={24}
      {...others}
    >
      {Children.map(
        children,
        tag =>
          tag && (
            <View paddingRight={4} paddingBottom={4} style={{ flexShrink: 0, maxWidth: '100%' }}>
              {tag}
            </View>
          ),
      )}
    </View>
  )
})
