import type { ReactNode } from 'react'
import { TouchableOpacity } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { getWindowSize } from '@/platform/window'
import { ModalSlider, Separator, Text, View } from '@/uikit'
import { type ClassicShareKey, IconBadge, ShareItemIcon, useGetShareItem } from './useGetShareItem'

export type { ClassicShareKey }

interface Props {
  isVisible: boolean
  /** The ways to share, in this order. */
  config: ReadonlySet<ClassicShareKey>
  handleSwipeClosed: () => void
  actionHandler: (key: ClassicShareKey) => void
  /** Called when the sheet's closing animation has ended. */
  onModalHide?: () => void
}

/** The classic share sheet. */
export function ShareModalSlider(props: Props) {
  const { isVisible, config, handleSwipeClosed, actionHandler, onModalHide } = props
  const items = useGetShareItem(config, actionHandler)
  const { bottom } = useSafeAreaInsets()
  const offersReport = config.has('REPORT')
  return (
    <ModalSlider
      isVisible={isVisible}
      height="auto"
      onSwipeComplete={handleSwipeClosed}
      onBackdropPress={handleSwipeClosed}
      onModalHide={onModalHide}
    >
      <View
        style={{ minHeight: getWindowSize().height * (offersReport ? 0.5 : 0.35) }}
        paddingBottom={24 + bottom}
      >
        {items.length > 0 && (
          <View marginTop={20} marginLeft={16}>
            <Text size="large" fontWeight="bold">
              Bagikan
            </Text>
          </View>
        )}
        <View flexDirection="row" flexWrap="wrap">
          {items.map(({ key, icon, ...cell }) => (
            <Cell key={key} {...cell}>
              <ShareItemIcon icon={icon} size="large" />
            </Cell>
          ))}
        </View>
        {offersReport && (
          <View marginTop={16}>
            <Separator />
            <View width="25%">
              <Cell title="Laporkan Tulisan" qaTag="report" action={() => actionHandler('REPORT')}>
                <IconBadge icon="info" />
              </Cell>
            </View>
          </View>
        )}
      </View>
    </ModalSlider>
  )
}

interface CellProps {
  title: string
  qaTag: string
  action: () => void
  children: ReactNode
}

const Cell = ({ title, qaTag, action, children }: CellProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={qaTag}
    testID={qaTag}
    style={cellStyle}
    onPress={action}
  >
    {children}
    <Text textAlign="center">{title}</Text>
  </TouchableOpacity>
)

const cellStyle = {
  // Four in a row, or fewer with a larger font size.
  minWidth: '25%',
  marginTop: 16,
  paddingHorizontal: 2,
  alignItems: 'center',
  gap: 8,
} as const
