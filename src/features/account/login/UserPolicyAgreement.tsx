import { LabelLink } from '@/uikit/core/primitives/LabelLink'
import { Text } from '@/uikit/core/primitives/Text'
import { View } from '@/uikit/core/primitives/View'

export const UserPolicyAgreement = () => (
  <View marginTop={24}>
    <Text size="small" textAlign="center">
      Dengan mendaftar / masuk ke lorvanta, kamu menyetujui bahwa
      <LabelLink text to="/ketentuan-dan-kebijakan-privasi">
        <Text size="small" color="blue">
          {' Ketentuan dan Kebijakan Privasi lorvanta '}
        </Text>
      </LabelLink>
      berlaku untukmu.
    </Text>
  </View>
)
