/*
 * Shows a summary in full, with no excerpt or line limit, between an optional header and an
 * optional note and feedback question. Its buttons don't act on the media or the feedback
 * themselves: each reports a `SummaryEvent` through the single `action` callback, and the caller
 * decides what happens. The info button also opens its own bottom sheet, whether or not `action`
 * is given.
 */
import { Button } from '../controls/Button'
import { Icon } from '../primitives/Icon'
import type { IconName } from '../primitives/icons'
import { Text } from '../primitives/Text'
import { View } from '../primitives/View'
import { MarkdownRenderer } from './MarkdownRenderer'
import { SummaryEvent } from './SummaryEvent'
import { SummaryInfoButton } from './SummaryInfoButton'
import { summaryConfig } from './summaryConfig'

/**
 * The video and audio buttons sit inside the header, so 'HIDE HEADER' removes them even if 'HAS
 * VIDEO' or 'HAS AUDIO' is set. The feedback row doesn't depend on the header.
 */
type SummaryDetailConfig =
  'CENTERED' | 'HIDE HEADER' | 'HAS VIDEO' | 'HAS AUDIO' | 'SHOW FEEDBACK REVIEW'

export interface SummaryDetailCompartmentProps {
  title?: string
  content: string
  type: 'markdown' | 'raw'
  configs?: ReadonlySet<SummaryDetailConfig>
  /**
   * Optional: without it the buttons still appear, but a tap reports nothing.
   */
  action?: (event: SummaryEvent) => void
  /** A text below the summary, which says how and when it was made. */
  summaryInfo?: string
}

const compartmentConfig = summaryConfig.compartment

/** The whole AI summary of a story. "SHOW FEEDBACK REVIEW" adds buttons to say whether it helped. */
export function SummaryDetailCompartment({
  title,
  content,
  type,
  configs,
  action,
  summaryInfo,
}: SummaryDetailCompartmentProps) {
  // Undefined without `configs`, which counts as not centred in the checks below.
  const centered = configs?.has('CENTERED')
  const align = centered ? 'center' : 'flex-start'
  // Used for the title, the note and the feedback question. A raw body gets no alignment at all
  // unless it is centred, and `MarkdownRenderer` is given none.
  const textAlign = centered ? 'center' : 'left'

  // Builds the icon buttons, which differ only in icon and event. The icon's name also forms the
  // `qaTag`, so 'thumb-up-line' yields "summary-thumb-up-line", and choosing another icon changes
  // the tag too.
  const iconButton = (name: IconName, event: SummaryEvent) => (
    <Button
      size="regular"
      variant="transparent"
      icon={{ name, size: compartmentConfig.iconSize }}
      qaTag={`summary-${name}`}
      onClick={() => action?.(event)}
    />
  )

  return (
    <View
      width="100%"
      flexDirection="column"
      flexGap={compartmentConfig.contentGap}
      flexAlignItems={align}
    >
      {!configs?.has('HIDE HEADER') && (
        <View width="100%" flexDirection="row" flexAlignItems="center" flexGap={8}>
          <View
            flex={1}
            flexDirection="row"
            flexAlignItems="center"
            flexJustifyContent={align}
            flexGap={compartmentConfig.titleGap}
          >
            <Icon name="ai" size={compartmentConfig.iconSize} />
            <View flex={1}>
              <Text
                size={compartmentConfig.titleSize}
                colorScheme={compartmentConfig.titleColor}
                fontWeight={compartmentConfig.titleFontWeight}
                textAlign={textAlign}
              >
                {title}
              </Text>
            </View>
            <SummaryInfoButton
              variant="compartment"
              onClick={() => action?.(SummaryEvent.CLICK_INFO)}
            />
          </View>
          <View flexDirection="row" flexGap={8}>
            {configs?.has('HAS VIDEO') && iconButton('video', SummaryEvent.CLICK_VIDEO)}
            {configs?.has('HAS AUDIO') && iconButton('headphones', SummaryEvent.CLICK_AUDIO)}
          </View>
        </View>
      )}
      {type === 'markdown' ? (
        <MarkdownRenderer value={content} fontFamily="serif" />
      ) : (
        <Text family="serif" textAlign={centered ? 'center' : undefined}>
          {content}
        </Text>
      )}
      {summaryInfo ? (
        <Text size="small" colorScheme="placeholder" textAlign={textAlign}>
          {summaryInfo}
        </Text>
      ) : null}
      {configs?.has('SHOW FEEDBACK REVIEW') && (
        <View width="100%" flexDirection="column" flexGap={8}>
          <Text size="small" colorScheme="primary" textAlign={textAlign}>
            Apakah rangkuman ini membantumu?
          </Text>
          <View
            width="100%"
            flexDirection="row"
            flexGap={4}
            flexAlignItems="center"
            flexJustifyContent={align}
          >
            {iconButton('thumb-up-line', SummaryEvent.CLICK_LIKE)}
            {iconButton('thumb-down-line', SummaryEvent.CLICK_DISLIKE)}
          </View>
        </View>
      )}
    </View>
  )
}
