import { StyleSheet, Text, View } from 'react-native'
import {
  type NativeAd,
  NativeAdView,
  NativeAsset,
  NativeAssetType,
  NativeMediaView,
} from 'react-native-google-mobile-ads'

/**
 * Use React Native's own `Text` as the child of a `NativeAsset`: the ads library counts clicks on the child's native
 * view.
 */
export const NativeAdPage = ({ ad }: { ad: NativeAd }) => (
  <NativeAdView nativeAd={ad} style={styles.page}>
    <View style={styles.content}>
      <NativeMediaView resizeMode="contain" style={styles.media} />
      <Text style={styles.mark}>Iklan</Text>
      <NativeAsset assetType={NativeAssetType.HEADLINE}>
        <Text style={styles.headline}>{ad.headline}</Text>
      </NativeAsset>
      <NativeAsset assetType={NativeAssetType.BODY}>
        <Text numberOfLines={3} style={styles.body}>
          {ad.body}
        </Text>
      </NativeAsset>
      <NativeAsset assetType={NativeAssetType.CALL_TO_ACTION}>
        <Text style={styles.action}>{ad.callToAction}</Text>
      </NativeAsset>
    </View>
  </NativeAdView>
)

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flex: 1, gap: 8, padding: 20, paddingTop: 64 },
  media: { flex: 1, width: '100%', aspectRatio: undefined },
  mark: { color: '#CCCCCC', fontSize: 12 },
  headline: { color: 'white', fontSize: 16, fontWeight: 'bold' },
  body: { color: 'white', fontSize: 14 },
  action: {
    padding: 12,
    borderRadius: 8,
    backgroundColor: 'white',
    color: 'black',
    fontWeight: 'bold',
    textAlign: 'center',
  },
})
