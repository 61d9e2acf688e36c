import { CommonActions } from '@react-navigation/native'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useStackNavigation } from '@/navigation/routes'
import { Button } from '@/uikit2'
import type { SnapObject } from './readSnapStory'
import { snapContentStyles } from './snapContentStyles'
import { getItemLink } from './snapLinks'

export function SnapContentLinkButton({
  snapContentItemObject,
}: {
  snapContentItemObject: SnapObject
}) {
  const navigation = useStackNavigation()
  const { bottom } = useSafeAreaInsets()
  const link = getItemLink(snapContentItemObject)
  if (!link) return null
  return (
    <View pointerEvents="box-none" style={[snapContentStyles.link, { bottom: bottom + 32 }]}>
      <View>
        <Button
          variant="white-glass"
          leftIcon={{ name: link.icon, size: 'default' }}
          onClick={() => navigation.dispatch(CommonActions.navigate(link.name, link.params))}
        >
          {link.text}
        </Button>
      </View>
    </View>
  )
}
