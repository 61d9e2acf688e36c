import { Icon, LabelLink, Separator, Space, Text, TextBox, View } from '@/uikit'
import { iconSizesMap } from '@/uikit/core/primitives/Icon'
import { fontSizeMap, type TextSize } from '@/uikit/core/primitives/textStyleMaps'

const textSizes = Object.keys(fontSizeMap) as TextSize[]
const iconSizes = Object.keys(iconSizesMap) as (keyof typeof iconSizesMap)[]

export default function FirstPrimitives() {
  return (
    <Space direction="vertical" size={12}>
      {textSizes.map(size => (
        <Text key={size} size={size}>
          {size}
        </Text>
      ))}
      <Text family="serif" fontWeight="bold" textTransform="capitalize">
        huruf berkait tebal
      </Text>
      <Text fontWeight="medium" italic underline color="blue">
        Sedang miring bergaris
      </Text>
      <Text placeholder>Teks yang sedang dimuat di sini</Text>
      <Separator />
      <Space direction="horizontal" size="small" flexAlignItems="center">
        {iconSizes.map(size => (
          <Icon key={size} name="heart-red" size={size} />
        ))}
      </Space>
      <TextBox clamp={2}>
        <Text>
          Teks yang panjang berhenti setelah dua baris dan ditutup dengan tanda elipsis, berapa pun
          panjangnya, supaya kartu di sebelahnya tetap sejajar dan mudah dibaca.
        </Text>
      </TextBox>
      <LabelLink to="/register" text>
        Daftar sekarang
      </LabelLink>
      <View bordered padding={[8, 16]}>
        <Text colorScheme="secondary">Kotak berbingkai</Text>
      </View>
      <View backgroundColorScheme="highlighted" borderRadius={12} padding={12}>
        <Text>Latar sorotan</Text>
      </View>
    </Space>
  )
}
