import { ActivityIndicator } from 'react-native'
import { Button, colors, Text, useTheme, View } from '@/uikit'

interface Props {
  /** Where the loaded comments will appear. */
  type: 'UP' | 'DOWN'
  loading: boolean
  onClick: () => void
  text: string
  /** Indented like the replies to a comment. */
  isIndented?: boolean
}

/** A button that loads more comments or replies. */
export function CommentLoaderButton({ type, loading, onClick, text, isIndented }: Props) {
  const { scheme } = useTheme()
  return (
    <View
      flexDirection="row"
      paddingY={6}
      paddingX={12}
      marginLeft={isIndented ? 38 : 0}
      qaTag="comment-loader"
    >
      {loading ? (
        <ActivityIndicator color={colors[scheme.accent]} />
      ) : (
        <Button
          variant="text"
          size="x-small"
          icon={type === 'UP' ? 'corner-up-right' : 'corner-down-right'}
          iconColor="blue"
          onClick={onClick}
        >
          <Text size="small" color="blue">
            {text}
          </Text>
        </Button>
      )}
    </View>
  )
}
