import { settings } from '@/settings'
import { Badge } from '../../controls/badges/Badge'
import { LabelLink } from '../../core/primitives/LabelLink'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { getPlatformURL } from './getPlatformURL'

const guidelines = getPlatformURL(settings.COMMUNITY_GUIDELINES_URL)

/** Shown instead of the details of a deactivated account. */
export const DeactivationNotice = ({ placeholder }: { placeholder: boolean }) => (
  <>
    <View marginTop={4}>
      <Text
        size="small"
        colorScheme="secondary"
        textAlign="center"
        qaTag="biography"
        placeholder={placeholder}
      >
        Pemilik akun ini dinonaktifkan karena Melanggar ketentuan dalam{' '}
        <LabelLink text to={guidelines}>
          <Text size="small" underline colorScheme="accent" placeholder={placeholder}>
            Panduan Komunitas Lorvanta
          </Text>
        </LabelLink>
      </Text>
    </View>
    <View marginY={10}>
      <Badge
        text="User Nonaktif"
        backgroundColor="red"
        color="white"
        size="default"
        textStyle={{ fontWeight: 'medium' }}
      />
    </View>
  </>
)
