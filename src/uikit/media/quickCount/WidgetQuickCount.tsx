/*
 * Stacks a banner, the real count and, once expanded, the quick counts. `QuickCountStatisticView`
 * shows both kinds. The real count is passed as a list of one, so it has no paging and reports
 * nothing. `onClick` gets the expanding and closing from `toggle`, and the paging straight from
 * the view of the quick counts. Closing unmounts that view together with its position, so the
 * quick counts start with the first one when they are opened again.
 */
import { useState } from 'react'
import { Button } from '../../controls/buttons/Button'
import { Image } from '../../core/primitives/Image'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'
import { useUikit } from '../../core/UikitContext'
import { QuickCountStatisticView } from './QuickCountStatisticView'
import {
  type QuickCountActionEvent,
  type QuickCountResult,
  WidgetQuickCountAction,
} from './quickCountTypes'

export interface WidgetQuickCountProps {
  data: { realCount: QuickCountResult; quickCount: QuickCountResult[] }
  banner: { src: string; alt: string; to?: string }
  onClick: (event: QuickCountActionEvent) => void
  /** A colour such as "#FFFFFF". */
  backgroundColor?: string
  /**
   * Gives the widget the theme's placeholder colour instead of black. The content is rendered all
   * the same.
   */
  placeholder?: boolean
}

/** The real count of an election, and the quick counts, which the reader can expand. */
export function WidgetQuickCount(props: WidgetQuickCountProps) {
  const { data, banner, onClick, backgroundColor, placeholder } = props
  const { common } = useTheme()
  const { toCDN } = useUikit()
  // Isn't reset when the quick counts disappear. If an update brings them back, they are expanded
  // again without an event.
  const [isExpanded, setExpanded] = useState(false)
  // `QuickCountStatisticView` can't take an empty list, so this guards it. The button is hidden as
  // well, as there would be nothing to expand.
  const hasQuickCount = data.quickCount.length > 0

  const toggle = () => {
    const { EXPAND, SHRINK } = WidgetQuickCountAction
    // `isExpanded` still has the value from before the press, so an open list reports `SHRINK`.
    onClick({ action: isExpanded ? SHRINK : EXPAND })
    setExpanded(!isExpanded)
  }
  return (
    <View
      paddingX={20}
      paddingBottom={20}
      backgroundColor={placeholder ? common.component.placeholder : 'black'}
      style={backgroundColor ? { backgroundColor } : undefined}
    >
      <View flexAlignItems="center">
        <Image
          background={toCDN(banner.src, 'best', 480)}
          width={320}
          height={100}
          qaTag={banner.alt}
        />
      </View>
      <QuickCountStatisticView
        titlePrefix="REAL COUNT: "
        dataStatistic={[data.realCount]}
        containerStyle={{ backgroundColor: 'smokeDark' }}
      />
      {isExpanded && hasQuickCount && (
        <View marginTop={12}>
          <QuickCountStatisticView
            titlePrefix="QUICK COUNT: "
            dataStatistic={data.quickCount}
            handler={onClick}
          />
        </View>
      )}
      {hasQuickCount && (
        <View marginTop={12} flexAlignItems="center">
          <Button
            variant="primary"
            size="small"
            noPadding
            icon={isExpanded ? 'chevron-up' : 'chevron-down'}
            iconPosition="right"
            qaTag="next-quick-count"
            style={{ backgroundColor: 'black' }}
            onClick={toggle}
          >
            <Text size="small" fontWeight="medium" color="white">
              {`${isExpanded ? 'Tutup' : 'Lihat'} Data Quick Count`}
            </Text>
          </Button>
        </View>
      )}
    </View>
  )
}
