import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { crashReporter } from '@/platform/crashReporter'
import { WebView, type WebViewHandle } from '@/platform/webView'
import { settings } from '@/settings'
import { RetryButton } from '@/shell/RetryButton'
import { colors, Text, useTheme, View } from '@/uikit'
import { captchaPage } from './captchaPage'
import { generalFailure } from './login/failureText'

export interface CaptchaHandle {
  /** Call after each request, because the server accepts a token only once. */
  reset(): void
  getResponse(): string | undefined
}

interface Props {
  ref?: Ref<CaptchaHandle>
  onSuccess?: (token: string) => void
  onError?: (error: unknown) => void
  /** In the order top, right, bottom, left. */
  margin?: readonly number[]
}

type Message =
  | { type: 'success'; token: string }
  | { type: 'error'; error: unknown }
  | { type: 'resize'; height: number }
  | { type: 'before-interactive' }
  /** The vendor's script couldn't be loaded, so there is no widget. */
  | { type: 'unreachable' }

const RESET = 'window.turnstile && window.turnstile.reset(widgetId); true;'

/** The captcha, in a web view. Its height is 0 until the page in the web view has posted the height of the widget. */
export function TurnstileCaptchaView({ ref, onSuccess, onError, margin }: Props) {
  const { type, common } = useTheme()
  const view = useRef<WebViewHandle>(null)
  const token = useRef<string>(undefined)
  const [height, setHeight] = useState(0)
  const [isUnreachable, setIsUnreachable] = useState(false)

  useImperativeHandle(ref, () => ({
    reset: () => view.current?.runScript(RESET),
    getResponse: () => token.current,
  }))

  const receive = (text: string) => {
    const message = read(text)
    if (message?.type === 'resize') setHeight(message.height)
    if (message?.type === 'unreachable') setIsUnreachable(true)
    if (message?.type === 'success') {
      token.current = message.token
      onSuccess?.(message.token)
    }
    if (message?.type === 'error') {
      token.current = undefined
      onError?.(message.error)
      crashReporter.message(String(message.error), {
        transactionName: 'CaptchaError',
        level: 'error',
      })
    }
  }

  // The form's button stays disabled without a token, so the reader has to see why there is no widget.
  if (isUnreachable) {
    return (
      <View flexAlignItems="center" margin={margin}>
        <View marginBottom={12}>
          <Text size="small" color="red" textAlign="center">
            {generalFailure}
          </Text>
        </View>
        <RetryButton onRetry={() => setIsUnreachable(false)} />
      </View>
    )
  }
  return (
    <View style={{ width: '100%', height }} margin={height > 0 ? margin : undefined}>
      <WebView
        ref={view}
        style={{ flex: 1 }}
        accessibilityLabel="captcha"
        source={{
          html: captchaPage(type === 'dark' ? 'dark' : 'light', colors[common.background.primary]),
          baseUrl: settings.PUBLIC_LORVANTA_HOST,
        }}
        onMessage={receive}
      />
    </View>
  )
}

function read(text: string): Message | null {
  try {
    return JSON.parse(text) as Message | null
  } catch {
    return null
  }
}
