import { useState } from 'react'
import { dialogs } from '@/platform/dialogs'
import { OptionPicker } from '@/platform/pickers'
import { colors, useTheme, View } from '@/uikit'

const HOME = 'ID'
const countries = [
  { value: HOME, label: '🇮🇩 +62' },
  { value: 'MY', label: '🇲🇾 +60' },
  { value: 'SG', label: '🇸🇬 +65' },
  { value: 'BN', label: '🇧🇳 +673' },
  { value: 'TH', label: '🇹🇭 +66' },
  { value: 'PH', label: '🇵🇭 +63' },
  { value: 'VN', label: '🇻🇳 +84' },
  { value: 'TL', label: '🇹🇱 +670' },
  { value: 'AU', label: '🇦🇺 +61' },
  { value: 'HK', label: '🇭🇰 +852' },
  { value: 'TW', label: '🇹🇼 +886' },
  { value: 'JP', label: '🇯🇵 +81' },
  { value: 'KR', label: '🇰🇷 +82' },
  { value: 'SA', label: '🇸🇦 +966' },
]
/** In ms. The system's dialog doesn't open while the list of the picker is still closing. */
const CLOSING_TIME = 500

/** Always shows Indonesia, because codes are sent to Indonesian numbers only. */
export function CountryCodePicker() {
  const { common } = useTheme()
  const [refusals, setRefusals] = useState(0)
  const refuse = (country: string) => {
    if (country === HOME) return
    setRefusals(refusals + 1)
    setTimeout(
      () => dialogs.alert('Fitur tidak tersedia', 'Saat ini hanya mendukung nomor Indonesia'),
      CLOSING_TIME,
    )
  }
  return (
    // As high as the number's field with the space above it, so that both texts are on one line.
    <View width={100} height={52} flexJustifyContent="center">
      <OptionPicker
        // Android's picker keeps showing the rejected country, so it has to be remounted.
        key={refusals}
        options={countries}
        value={HOME}
        onChange={refuse}
        color={colors[common.component.text]}
        accessibilityLabel="Kode negara"
        testID="country-code"
      />
    </View>
  )
}
