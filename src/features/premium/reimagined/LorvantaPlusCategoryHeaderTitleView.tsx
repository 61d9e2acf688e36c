import { HeaderTitleView } from '@/navigation/HeaderTitleView'

export const LorvantaPlusCategoryHeaderTitleView = (props: { children?: string }) => (
  <HeaderTitleView {...props} />
)
