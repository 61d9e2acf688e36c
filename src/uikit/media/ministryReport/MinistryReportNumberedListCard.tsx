/*
 * Shows one entry of a numbered list: a number in a red circle, with the title and description
 * beside it. The caller passes the position in its array, and the card adds 1, so the first entry
 * reads 1.
 */
import { Text } from '../../core/primitives/Text'
import { fontSizeMap } from '../../core/primitives/textStyleMaps'
import { View } from '../../core/primitives/View'
import { MinistryReportParagraph } from './MinistryReportParagraph'
import type { TextRun } from './textRuns'

interface Props {
  /** Counted from 0. */
  index: number
  title: string
  description: TextRun[]
  isDesktop?: boolean
}

export function MinistryReportNumberedListCard({ index, title, description, isDesktop }: Props) {
  // Off the desktop, number and title have the same font size, and this shared line height keeps
  // them level with each other. On the desktop, undefined leaves the line height to Text.
  const line = isDesktop ? undefined : { lineHeight: fontSizeMap.large * 1.4 }
  return (
    <View width="100%" flexDirection="row">
      <View
        width={32}
        height={32}
        marginRight={12}
        borderRadius={16}
        backgroundColor="redDark"
        flexAlignItems="center"
        flexJustifyContent="center"
      >
        <Text size="large" fontWeight="bold" color="white" style={line}>
          {index + 1}
        </Text>
      </View>
      <View flex={1}>
        <Text
          size={isDesktop ? 'extra-large' : 'large'}
          fontWeight="bold"
          color="black"
          style={line}
        >
          {title}
        </Text>
        <View marginTop={isDesktop ? 20 : 12}>
          <MinistryReportParagraph
            content={description}
            size={isDesktop ? 'regular' : 'small'}
            color="gray70"
            family="serif"
          />
        </View>
      </View>
    </View>
  )
}
