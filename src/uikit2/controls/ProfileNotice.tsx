import { encodeComponent } from '@/core/encodeComponent'
import { settings } from '@/settings'
import { Text } from '../primitives/Text'
import { useTheme } from '../primitives/ThemeProvider'
import { Badge } from './Badge'
import { LabelLink } from './LabelLink'

const guidelines = `/browser?url=${encodeComponent(settings.COMMUNITY_GUIDELINES_URL)}`

/** Explains that a profile is empty because its owner has broken the rules of the community. */
export function ProfileNotice() {
  const { scheme } = useTheme()
  return (
    <>
      <Text size="small" colorScheme="secondary" textAlign="center" qaTag="biography">
        Pemilik akun ini dinonaktifkan karena Melanggar ketentuan dalam{' '}
        <LabelLink to={guidelines} qaTag="community-info" openInNewTab>
          <Text size="small" color={scheme.link2}>
            Panduan Komunitas Lorvanta
          </Text>
        </LabelLink>
      </Text>
      <Badge color="red" size="regular" flexAlignSelf="center">
        User Nonaktif
      </Badge>
    </>
  )
}
