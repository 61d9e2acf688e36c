import { usePromotion } from '@/shell/promotion/PromotionProvider'
import { PromotionFloatingButton, type PromotionProps } from './PromotionFloatingButton'

/** Renders the floating promotion until the reader has opened or closed it. */
export function FeatureWrapper(props: PromotionProps) {
  const [state, setState] = usePromotion()
  if (!state || state.dismissed) return null
  return <PromotionFloatingButton {...props} onClose={() => setState({ dismissed: true })} />
}
