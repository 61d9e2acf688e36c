import { Icon, type IconSize, type PaletteName, View } from '@/uikit'

const entries = {
  INSTAGRAM: { title: 'Stories', icon: 'sosmed-instagram-circle', qaTag: 'instagram-stories' },
  WHATSAPP: { title: 'WhatsApp', icon: 'sosmed-whatsapp-circle', qaTag: 'whatsapp' },
  FACEBOOK: { title: 'Facebook', icon: 'sosmed-facebook-circle', qaTag: 'facebook' },
  TWITTER: { title: 'Twitter', icon: 'sosmed-twitter-new-circle', qaTag: 'twitter' },
  LINE: { title: 'Line', icon: 'sosmed-line-circle', qaTag: 'line' },
  'COPY-TO-CLIPBOARD': { title: 'Salin', icon: 'copy-circle', qaTag: 'copy-link' },
  OTHERS: { title: 'Lainnya', icon: 'elipsis-menu', qaTag: 'lainnya' },
}

export type ClassicShareKey = keyof typeof entries | 'REPORT'

export interface ClassicShareItem {
  key: ClassicShareKey
  title: string
  /** The icon's name, for `ShareItemIcon`. */
  icon: string
  qaTag: string
  action: () => void
}

/** The ways to share in the classic components, in the order of `config`. */
export const useGetShareItem = (
  config: ReadonlySet<ClassicShareKey>,
  actionHandler: (key: ClassicShareKey) => void,
): ClassicShareItem[] =>
  [...config].map(key => {
    const known = key === 'REPORT' ? 'OTHERS' : key
    return { key, ...entries[known], action: () => actionHandler(known) }
  })

interface IconProps {
  icon: string
  size?: IconSize
  /** Only applied to the icon for copying the link. The apps' logos have colours of their own. */
  tintColor?: PaletteName | 'primary'
}

export function ShareItemIcon({ icon, size, tintColor = 'primary' }: IconProps) {
  if (icon === entries.OTHERS.icon) return <IconBadge icon={icon} />
  const isPlain = icon === entries['COPY-TO-CLIPBOARD'].icon
  return <Icon name={icon} size={size} tintColor={isPlain ? tintColor : undefined} />
}

export const IconBadge = ({ icon }: { icon: string }) => (
  <View width={32} height={32} borderRadius={15} padding={8} backgroundColor="gray60">
    <Icon name={icon} size="x-small" tintColor="white" />
  </View>
)
