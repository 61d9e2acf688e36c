const timing = { animationDuration: 300, animationTimingFunction: 'ease-out' } as const

export const entranceAnimations = {
  slideInDown: {
    ...timing,
    animationName: {
      from: { transform: [{ translateY: -100 }] },
      to: { transform: [{ translateY: 0 }] },
    },
  },
  slideInUp: {
    ...timing,
    animationName: {
      from: { transform: [{ translateY: 100 }] },
      to: { transform: [{ translateY: 0 }] },
    },
  },
  fadeIn: { ...timing, animationName: { from: { opacity: 0 }, to: { opacity: 1 } } },
} as const
