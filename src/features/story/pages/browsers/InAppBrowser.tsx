import { useRef, useState } from 'react'
import { StyleSheet, TouchableOpacity } from 'react-native'
import { KeyboardAvoidingPage } from '@/platform/keyboard'
import { share } from '@/platform/share'
import { WebView, type WebViewHandle } from '@/platform/webView'
import { colors, Icon, Text, useTheme, View } from '@/uikit'
import { getUrlDomain } from '../../render/embeds/getUrlDomain'
import { type BrowserScreenProps, getScreenURL } from './BrowserScreenProps'
import { FailedPage } from './FailedPage'
import { ProgressLine } from './ProgressLine'
import { useBackInPage } from './useBackInPage'

/** Shows any web page, below a bar with its domain. */
export default function InAppBrowser({ route, navigation }: BrowserScreenProps) {
  const url = getScreenURL(route)
  return (
    <KeyboardAvoidingPage>
      <Browser key={url} url={url} navigation={navigation} />
    </KeyboardAvoidingPage>
  )
}

function Browser({ url, navigation }: { url: string } & Pick<BrowserScreenProps, 'navigation'>) {
  const webView = useRef<WebViewHandle>(null)
  const { goBackInPage, updateHistory } = useBackInPage(webView, navigation)
  const [currentUrl, setCurrentUrl] = useState(url)
  const [progress, setProgress] = useState(0)
  const loadableURL = toLoadableURL(url)

  const close = () => navigation.goBack()

  return (
    <View flex={1} backgroundColorScheme="primary">
      <Bar>
        <BarButton icon="arrow-left" label="Kembali" onPress={() => goBackInPage() || close()} />
        <AddressPill isSafe={!/^http(?!s:\/\/)/i.test(url)} domain={getUrlDomain(currentUrl)} />
        <BarButton icon="share" label="Bagikan" onPress={() => share.open({ url: currentUrl })} />
        <View width={12} />
        <BarButton icon="close" label="Tutup" onPress={close} />
        {loadableURL && <ProgressLine progress={progress} edge="bottom" />}
      </Bar>
      {loadableURL && (
        <WebView
          ref={webView}
          source={{ uri: loadableURL }}
          allowsFullscreen
          opensWindowsInside
          onLoadProgress={setProgress}
          onLoadEnd={() => setProgress(1)}
          renderFailure={() => <FailedPage onRetry={() => webView.current?.reload()} />}
          onNavigation={state => {
            updateHistory(state)
            setCurrentUrl(state.url)
          }}
          style={{ flex: 1 }}
        />
      )}
    </View>
  )
}

/** Keeps http and https URLs, and replaces any other scheme by https. Undefined for a URL without "://". */
export function toLoadableURL(url: string) {
  const [scheme, rest] = url.split('://')
  if (/^http/i.test(scheme)) return url
  return rest ? `https://${rest}` : undefined
}

function Bar({ children }: { children: React.ReactNode }) {
  const { scheme } = useTheme()
  const border = {
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors[scheme.backgroundSecondary],
  }
  return (
    <View
      height={54}
      paddingX={12}
      flexDirection="row"
      flexAlignItems="center"
      backgroundColorScheme="primary"
      style={border}
    >
      {children}
    </View>
  )
}

function AddressPill({ isSafe, domain }: { isSafe: boolean; domain: string }) {
  return (
    <View
      flex={1}
      height={36}
      borderRadius={18}
      paddingX={12}
      marginX={12}
      flexDirection="row"
      flexAlignItems="center"
      backgroundColorScheme="placeholder"
    >
      <Icon
        name="lock"
        size="x-small"
        hexTintColor={isSafe ? '#4cd137' : '#e84118'}
        qaTag={isSafe ? 'Sambungan aman' : 'Sambungan tidak aman'}
      />
      <View flex={1} marginLeft={6} marginRight={6}>
        <Text textAlign="center" numberOfLines={1} ellipsizeMode="head" {...ellipsisAtStart}>
          {domain}
        </Text>
      </View>
    </View>
  )
}

/**
 * Cuts off the start of a long domain, because its end says whose page it is. On phones `ellipsizeMode` does this. A
 * web browser can only cut off the end of a text, so `dir` reverses the text direction there. `dir` is a prop and not a
 * style, because iOS would apply the style, too, and then cut off the wrong side.
 */
const ellipsisAtStart = { dir: 'rtl' }

const BarButton = (props: { icon: string; label: string; onPress: () => void }) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={props.label}
    hitSlop={8}
    onPress={props.onPress}
  >
    <Icon name={props.icon} tintColor="primary" />
  </TouchableOpacity>
)
