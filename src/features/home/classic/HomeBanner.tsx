import { StyleSheet } from 'react-native'
import { Alert, Icon, Text, View } from '@/uikit'

interface RibbonProps {
  label?: string
  onClick: () => void
}

/** A button that fetches newer content. */
export const NewContentRibbon = ({ label = 'Lihat konten baru', onClick }: RibbonProps) => (
  <View style={styles.floating}>
    <Alert variant="info" textAlign="center" hideCloseIcon onClick={onClick}>
      <View flexDirection="row" flexAlignItems="center" flexJustifyContent="center" paddingY={2}>
        <Icon name="arrow-up-circle-white" tintColor="white" />
        <View marginLeft={6}>
          <Text color="white" fontWeight="medium">
            {label}
          </Text>
        </View>
      </View>
    </Alert>
  </View>
)

/** Shows for two seconds that newer content has loaded. */
export const RefreshedBanner = () => (
  <View style={styles.floating}>
    <Alert variant="success" textAlign="center" hideCloseIcon closeTimer={2000}>
      <View flexDirection="row" flexJustifyContent="center" paddingY={4} paddingLeft={6}>
        <Text color="white" fontWeight="medium">
          Beranda telah diperbarui
        </Text>
      </View>
    </Alert>
  </View>
)

const styles = StyleSheet.create({
  floating: { position: 'absolute', top: 0, left: 0, width: '100%', zIndex: 1 },
})
