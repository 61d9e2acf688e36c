import { fontLineHeight, LabelLink, Text, View } from '@/uikit'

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
