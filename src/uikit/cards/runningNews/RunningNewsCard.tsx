import type { ReactNode } from 'react'
import { View as NativeView } from 'react-native'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { colors } from '../../core/theme/colors'
import { useTheme } from '../../core/theme/ThemeProvider'
import { OptionalLink } from '../OptionalLink'
import { EntryText } from './EntryText'
import type { RunningNewsContentData } from './RunningNewsContentDataBuilder'

interface Props {
  content: RunningNewsContentData
  qaTag?: string
  /** Called with "NAVIGATE FROM WRAPPER" when the entry is opened. */
  handler?: (action: string) => void
  /** Rendered below the text. */
  children?: ReactNode
}

/** An entry of a running-news timeline. The vertical lines of consecutive entries join into one. */
export function RunningNewsCard(props: Props) {
  const { content, qaTag = 'running-news-regular-card', handler, children } = props
  const { regular } = useTheme().runningNews
  const { path, configs } = content
  const isPlaceholder = configs.has('PLACEHOLDER')
  const link = Boolean(path) && {
    to: path,
    disabled: isPlaceholder,
    onClick: () => handler?.('NAVIGATE FROM WRAPPER'),
  }
  const isWholeCardLink = !configs.has('DISABLE WRAPPER NAVIGATION')
  const textLink = !isWholeCardLink && link
  return (
    <OptionalLink
      link={isWholeCardLink && link && { ...link, style: { flexGrow: 1, flexShrink: 1 } }}
    >
      <View
        qaTag={qaTag}
        aria-hidden={isPlaceholder || undefined}
        flexDirection="row"
        paddingX={20}
        backgroundColorScheme="primary"
        backgroundColor={configs.has('HIGHLIGHTED') ? regular.background.highlight : undefined}
      >
        <NativeView style={[verticalLine, { borderLeftColor: colors[regular.line] }]}>
          <NativeView style={[dot, { backgroundColor: colors[regular.text.label] }]} />
        </NativeView>
        <View flex={1} paddingY={8}>
          <OptionalLink link={textLink}>
            <Text size="micro" color={regular.text.label} placeholder={isPlaceholder}>
              {configs.has('LATEST') ? 'Update terbaru' : content.date}
            </Text>
          </OptionalLink>
          <OptionalLink link={textLink}>
            <EntryText content={content} />
          </OptionalLink>
          {children}
        </View>
      </View>
    </OptionalLink>
  )
}

const verticalLine = { borderLeftWidth: 1, marginRight: 16 }
// Centred on the vertical line.
const dot = {
  position: 'absolute',
  top: 12,
  left: -5.5,
  width: 10,
  height: 10,
  borderRadius: 5,
} as const
