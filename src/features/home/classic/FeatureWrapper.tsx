import { usePromotion } from '@/shell/promotion/PromotionProvider'
import { PromotionFloatingButton, type PromotionProps } from './PromotionFloatingButton'

/** Shows the floating invitation until the reader has followed or closed it. */
export function FeatureWrapper(props: PromotionProps) {
  const [state, setState] = usePromotion()
  if (!state || state.dismissed) return null
  return <PromotionFloatingButton {...props} onClose={() => setState({ dismissed: true })} />
}
