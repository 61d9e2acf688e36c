import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { useEffect, useRef } from 'react'
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native'
import { pressTab } from '@/navigation/pressTab'
import { BannerSpacer } from '@/shell/alerts/first'
import { colors, Text } from '@/uikit'

/** The tabs above the pages of the ministry report. */
export const MinistryReportTabBar = ({ state, descriptors, navigation }: BottomTabBarProps) => {
  const scrollView = useRef<ScrollView>(null)
  // On a narrow screen the last tabs are outside the visible area.
  const isNearEnd = state.index >= state.routes.length / 2
  useEffect(() => {
    if (isNearEnd) scrollView.current?.scrollToEnd()
    else scrollView.current?.scrollTo({ x: 0 })
  }, [isNearEnd])
  return (
    <View>
      <BannerSpacer />
      <ScrollView
        ref={scrollView}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
        role="tablist"
      >
        {state.routes.map((route, index) => {
          const isFocused = state.index === index
          return (
            <TouchableOpacity
              key={route.key}
              accessibilityRole="button"
              aria-selected={isFocused}
              onPress={() => pressTab({ state, navigation }, index)}
              style={styles.tab}
            >
              <Text
                textAlign="center"
                colorScheme="secondary"
                color={isFocused ? 'cyan' : undefined}
                fontWeight={isFocused ? 'medium' : 'regular'}
              >
                {descriptors[route.key].options.title}
              </Text>
              {isFocused && <View style={styles.mark} />}
            </TouchableOpacity>
          )
        })}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexGrow: 1 },
  tab: { flexGrow: 1, paddingHorizontal: 12 },
  mark: {
    marginTop: 8,
    height: 4,
    width: '100%',
    backgroundColor: colors.cyan,
    borderTopLeftRadius: 4,
    borderTopRightRadius: 4,
  },
})
