import { memo } from 'react'
import type { CTACardProps } from './ctaCardTypes'
import { DefaultCTACard } from './DefaultCTACard'
import { getCTACardDefaultProps } from './getCTACardDefaultProps'
import { HorizontalCTACard } from './HorizontalCTACard'
import { VerticalCTACard } from './VerticalCTACard'

/** An offer with one button that leads to a page of the app. */
export const CTACard = memo(function CTACard(props: CTACardProps) {
  const card = getCTACardDefaultProps(props)
  if (props.variant === 'vertical') return <VerticalCTACard card={card} />
  if (props.variant === 'horizontal') return <HorizontalCTACard card={card} />
  return props.variant === 'default' ? <DefaultCTACard card={card} /> : null
})
