import { useNavigation } from '@react-navigation/native'
import type { PageProps } from '@/navigation/routes'
import { BaseButton, Text, View } from '@/uikit2'

/** The path segment after the user's name. */
export type ProfileTab = '' | 'komentar' | 'menyukai'

const tabs: [ProfileTab, label: string][] = [
  ['', 'Konten'],
  ['komentar', 'Komentar'],
  ['menyukai', 'Reaksi'],
]

interface Props {
  currentActiveTab: ProfileTab
  onChange?: () => void
}

/** The tabs of the reader's own profile. */
export function ProfileTabSelector({ currentActiveTab, onChange }: Props) {
  const navigation = useNavigation<PageProps<'Profile'>['navigation']>()
  const choose = (tab: ProfileTab) => {
    onChange?.()
    // A link would push a second profile page.
    navigation.setParams({ slug: tab || undefined })
  }
  return (
    <View flexDirection="row" width="100%" backgroundColorScheme="primary">
      {tabs.map(([tab, label]) => (
        <CustomButton key={tab} isActive={tab === currentActiveTab} onChange={() => choose(tab)}>
          {label}
        </CustomButton>
      ))}
    </View>
  )
}

function CustomButton(props: { isActive: boolean; onChange: () => void; children: string }) {
  const { isActive, onChange, children } = props
  return (
    <BaseButton accessibilityRole="tab" aria-selected={isActive} onClick={onChange} style={share}>
      <View paddingY={12}>
        <Text fontWeight="medium" textAlign="center" color={isActive ? 'cyan60' : undefined}>
          {children}
        </Text>
      </View>
      <View height={4} backgroundColor={isActive ? 'cyan60' : undefined} style={roundedTop} />
    </BaseButton>
  )
}

const share = { flex: 1 }
const roundedTop = { borderTopLeftRadius: 12, borderTopRightRadius: 12 }
