const comeIn = { animationDuration: 300, animationTimingFunction: 'ease-out' } as const

export const entranceAnimations = {
  slideInDown: {
    ...comeIn,
    animationName: {
      from: { transform: [{ translateY: -100 }] },
      to: { transform: [{ translateY: 0 }] },
    },
  },
  slideInUp: {
    ...comeIn,
    animationName: {
      from: { transform: [{ translateY: 100 }] },
      to: { transform: [{ translateY: 0 }] },
    },
  },
  fadeIn: { ...comeIn, animationName: { from: { opacity: 0 }, to: { opacity: 1 } } },
} as const
