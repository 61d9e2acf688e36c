import { useRef, useState } from 'react'
import { useOnScreenBlur } from '@/platform/useOnScreenBlur'
import { WebView } from '@/platform/webView'
import { ReloadNotice } from '@/shell/ReloadNotice'
import { matchYoutubeURL } from '@/shell/sharedUtils'
import { EmbedYoutubeVideoReqHeaders } from '@/uikit'
import { Spinner, View } from '@/uikit2'
import { Cover } from './Cover'

interface Props {
  url?: string
  width?: number
  /** Makes the player as wide as `width`. By default it is narrower, by the margins of the text. */
  fullWidth?: boolean
}

export function YoutubeView({ url = '', width = 0, fullWidth = false }: Props) {
  const [loadCount, setLoadCount] = useState(0)
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading')
  const isTouched = useRef(false)
  const reload = () => {
    isTouched.current = false
    setState('loading')
    setLoadCount(loadCount + 1)
  }
  // Without the reload the video would keep playing after the reader has left the screen.
  useOnScreenBlur(() => isTouched.current && reload())

  return (
    <View
      width={fullWidth ? width : width - 40}
      maxWidth="100%"
      height={Math.floor((width / 16) * 9) - 30}
      flexAlignSelf="center"
      borderRadius={6}
      backgroundColorScheme="placeholder"
    >
      {state !== 'failed' && (
        <WebView
          key={`${url}-${loadCount}`}
          source={{
            uri: `https://www.youtube.com/embed/${matchYoutubeURL(url) || ''}`,
            headers: EmbedYoutubeVideoReqHeaders,
          }}
          scrollEnabled={false}
          allowsFullscreen
          onTouchStart={() => {
            isTouched.current = true
          }}
          onLoadEnd={() => setState(current => (current === 'failed' ? current : 'loaded'))}
          onError={() => setState('failed')}
          style={{ width: '100%', height: '100%', backgroundColor: 'transparent' }}
        />
      )}
      {state !== 'loaded' && (
        <Cover>
          {state === 'loading' ? (
            <Spinner />
          ) : (
            <ReloadNotice title="Gagal memuat Video" onRetry={reload} />
          )}
        </Cover>
      )}
    </View>
  )
}
