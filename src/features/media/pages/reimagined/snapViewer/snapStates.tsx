import type { ComponentProps, ReactNode } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useStackNavigation } from '@/navigation/routes'
import { InvariantView } from '@/shell/InvariantView'
import { Button, View } from '@/uikit2'

export const LoadingSnap = () => (
  <Frame qaTag="snap-placeholder">
    <View flex={1} width="100%" flexAlignItems="center" flexJustifyContent="space-between">
      <View width="100%" paddingRight={40}>
        <View height={32} borderRadius={8} backgroundColorScheme="placeholder" />
      </View>
      <View width="80%" height="60%" borderRadius={12} backgroundColorScheme="placeholder" />
      <View width="60%" height={44} borderRadius={8} backgroundColorScheme="placeholder" />
    </View>
  </Frame>
)

export const FailedSnap = ({ onReload }: { onReload: () => void }) => (
  <Notice type="error-page" title="Ooppss.." description="Terjadi kesalahan pada sistem kami">
    <Button onClick={onReload}>Muat ulang</Button>
  </Notice>
)

export function EmptySnap() {
  const navigation = useStackNavigation()
  return (
    <Notice
      type="no-content"
      title="Konten tidak tersedia"
      description="Kami tidak dapat menemukan konten apapun disini"
    >
      <Button onClick={() => navigation.goBack()}>Kembali ke beranda</Button>
    </Notice>
  )
}

export function SnapCloseButton() {
  const navigation = useStackNavigation()
  return (
    <Button
      variant="glass"
      size="x-small"
      rounded
      icon={{ name: 'close', size: 'small', tintColor: 'white' }}
      qaTag="btn-close-snap"
      onClick={() => navigation.goBack()}
    />
  )
}

const Notice = ({ children, ...state }: ComponentProps<typeof InvariantView>) => (
  <Frame>
    <View padding={20} borderRadius={12} backgroundColor="gray40">
      <InvariantView {...state}>
        <View marginTop={20}>{children}</View>
      </InvariantView>
    </View>
  </Frame>
)

/** A page without items has no header, but still a close button. */
function Frame({ qaTag, children }: { qaTag?: string; children: ReactNode }) {
  const { top, bottom } = useSafeAreaInsets()
  return (
    <View
      qaTag={qaTag}
      flex={1}
      flexAlignItems="center"
      flexJustifyContent="center"
      backgroundColorScheme="primary"
      style={{ paddingHorizontal: 20, paddingTop: top + 28, paddingBottom: bottom + 32 }}
    >
      {children}
      <View position="absolute" top={top + 28} right={20}>
        <SnapCloseButton />
      </View>
    </View>
  )
}
