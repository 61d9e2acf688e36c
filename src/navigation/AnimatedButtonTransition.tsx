import type { ComponentProps } from 'react'
import { Button } from '@/uikit2'
import { AnimatedElementTransition, type ThemeTransition } from './AnimatedElementTransition'
import type { AnimatedConfig } from './animatedConfig'

interface Props extends ComponentProps<typeof Button> {
  themeTransition: ThemeTransition
  animatedConfig?: AnimatedConfig
}

export function AnimatedButtonTransition({ themeTransition, animatedConfig, ...button }: Props) {
  const [overCover, solid] = themeTransition
  return (
    <AnimatedElementTransition
      themeTransition={themeTransition}
      animatedConfig={overCover === solid ? undefined : animatedConfig}
    >
      <Button {...button} />
    </AnimatedElementTransition>
  )
}
