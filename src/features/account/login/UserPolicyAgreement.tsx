import { LabelLink } from '@/uikit/core/primitives/LabelLink'
import { Text } from '@/uikit/core/primitives/Text'
import { fontLineHeight } from '@/uikit/core/primitives/textStyleMaps'
import { View } from '@/uikit/core/primitives/View'

const inline = { lineHeight: fontLineHeight.small }

export const UserPolicyAgreement = () => (
  <View marginTop={24}>
    <Text size="small" textAlign="center">
      Dengan mendaftar / masuk ke lorvanta, kamu menyetujui bahwa
      <LabelLink text to="/ketentuan-dan-kebijakan-privasi" style={inline}>
        <Text size="small" color="blue">
          {' Ketentuan dan Kebijakan Privasi lorvanta '}
        </Text>
      </LabelLink>
      berlaku untukmu.
    </Text>
  </View>
)
