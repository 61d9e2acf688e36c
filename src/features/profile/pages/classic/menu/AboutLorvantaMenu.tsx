import { useState } from 'react'
import { composeAboutEntries } from '@/features/profile/menu/composeAboutEntries'
import { t } from '@/shell/texts'
import { useTracking } from '@/tracking/layer'
import { Icon, LabelLink, ListItem, Text, View } from '@/uikit'

export const ABOUT_TITLE = 'Tentang lorvanta'

/**
 * The translation keys for the rows from `composeAboutEntries`, in the same order. The default text of each is the
 * row's `name`.
 */
const titleKeys = [
  'common:life-at-lorvanta',
  'common:help',
  'common:terms-and-privacy-policy',
  'common:community-guide',
  'common:cyber-media-guidelines',
  'common:advertisement',
  'common:career',
]

export function AboutLorvantaMenu() {
  const { trackEvent } = useTracking()
  const [isOpen, setIsOpen] = useState(false)
  return (
    <>
      <ListItem
        data={{ title: ABOUT_TITLE }}
        rightAddon={<Icon name={isOpen ? 'chevron-up' : 'chevron-down'} tintColor="primary" />}
        onPress={() => setIsOpen(!isOpen)}
      />
      {isOpen &&
        composeAboutEntries().map(({ name, to, tracker }, index) => (
          <LabelLink
            key={name}
            to={to}
            onClick={() => tracker && trackEvent({ name: tracker.clickEventName })}
          >
            <View paddingX={20} paddingY={10}>
              <Text size="small">{t(titleKeys[index], name)}</Text>
            </View>
          </LabelLink>
        ))}
    </>
  )
}
