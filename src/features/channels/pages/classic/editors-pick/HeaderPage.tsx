/*
 * Draws the top of a topic page: a cover image with the title on a dark gradient, and below it a
 * rounded sheet that holds the tabs and the caller's children. It keeps no state of its own. The
 * selected tab comes in as an index into `tabValue`, and a press only reports the new index
 * through `onChangeTab`, so the highlight moves once the caller passes that index back.
 */
import type { ReactNode } from 'react'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { Gradient } from '@/platform/gradient'
import { capitalizeText } from '@/shell/sharedUtils'
import { colors, Image, Text, useTheme, useUikit, View } from '@/uikit'
import { tabValue } from './useGetEditorsPickTopicDetailData'

interface Props {
  title: string
  image: string
  activeTabIndex: number
  onChangeTab: (index: number) => void
  hideTabButton: boolean
  /** Rendered below the tabs, or without them if `hideTabButton` is set. */
  children?: ReactNode
}

const COVER_HEIGHT = 280
/**
 * How far the sheet is pulled up over the cover, so it begins at 280 - 52 = 228. The title's
 * bottom padding of 52 + 12 = 64 ends the title at 216, which leaves 12 above the sheet. With
 * neither tabs nor children, the sheet's minimum height still fills the overlap.
 */
const STRIP_HEIGHT = 52

/** The cover with the topic's name. The sheet with the tabs overlaps its lower end. */
export function HeaderPage({ title, image, hideTabButton, children, ...tabs }: Props) {
  const { toCDN } = useUikit()
  return (
    <View>
      <View height={COVER_HEIGHT}>
        <Image
          background={toCDN(image, 'best', 480, [3, 2])}
          style={{ width: '100%', height: COVER_HEIGHT }}
          objectFit="cover"
        />
        <Gradient colors={shade} style={styles.shade}>
          <Text qaTag="editors-pick-title" size="extra-large" fontWeight="bold" color="white">
            {title}
          </Text>
        </Gradient>
      </View>
      <View backgroundColorScheme="primary" paddingX={20} style={styles.sheet}>
        {!hideTabButton && <TabStrip {...tabs} />}
        {children}
      </View>
    </View>
  )
}

function TabStrip({ activeTabIndex, onChangeTab }: Pick<Props, 'activeTabIndex' | 'onChangeTab'>) {
  const { tab, common } = useTheme()
  const line = { borderBottomWidth: 1, borderBottomColor: colors[common.component.outline] }
  return (
    <View flexDirection="row" style={line}>
      {tabValue.map((name, index) => {
        // The bar below an inactive tab keeps its height and only loses its colour, so the row
        // doesn't change its height with the selection.
        const isActive = index === activeTabIndex
        return (
          <TouchableOpacity
            key={name}
            accessibilityRole="tab"
            aria-selected={isActive}
            style={styles.tab}
            onPress={() => onChangeTab(index)}
          >
            <View padding={12}>
              <Text
                qaTag={`${name}-tab`}
                fontWeight={isActive ? 'medium' : 'regular'}
                color={isActive ? tab.activeText : tab.inactiveText}
              >
                {capitalizeText(name)}
              </Text>
            </View>
            <View width="80%" height={4} backgroundColor={isActive ? tab.activeText : undefined} />
          </TouchableOpacity>
        )
      })}
    </View>
  )
}

const shade = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 1)']

const styles = StyleSheet.create({
  shade: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'flex-end',
    paddingHorizontal: 20,
    paddingBottom: STRIP_HEIGHT + 12,
  },
  sheet: {
    marginTop: -STRIP_HEIGHT,
    minHeight: STRIP_HEIGHT,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
  tab: { flex: 1, alignItems: 'center' },
})
