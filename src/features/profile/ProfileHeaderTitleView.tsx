import { HeaderTitleView } from '@/navigation/HeaderTitleView'

export const ProfileHeaderTitleView = (props: { children?: string }) => (
  <HeaderTitleView {...props} />
)
