import { memo } from 'react'
import { ActivityIndicator, View as Box, StyleSheet } from 'react-native'
import { colors, Text, useTheme, View } from '@/uikit'

/** A spinner in the middle of a page that is loading. */
export const LoadingView = memo(function LoadingView({
  loadingText = 'Memuat',
}: {
  loadingText?: string
}) {
  const { common } = useTheme()
  return (
    <Box style={styles.page}>
      <View
        backgroundColor={common.background.secondary}
        padding={20}
        flexAlignItems="center"
        flexJustifyContent="center"
      >
        <ActivityIndicator size="large" color={colors[common.component.text]} />
        {loadingText !== '' && <Text>{loadingText}</Text>}
      </View>
    </Box>
  )
})

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
