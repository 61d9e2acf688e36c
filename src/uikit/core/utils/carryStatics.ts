const ownOfReact = new Set([
  'displayName',
  'defaultProps',
  'propTypes',
  'contextType',
  'getDerivedStateFromProps',
  'getDerivedStateFromError',
  '$$typeof',
  'render',
  'type',
  'compare',
])

/** Gives a wrapper the static members of the component that it wraps. */
export function carryStatics<Wrapper extends object, Wrapped extends object>(
  wrapper: Wrapper,
  wrapped: Wrapped,
): Wrapper & Omit<Wrapped, keyof Wrapper> {
  const statics = Object.entries(wrapped).filter(([name]) => !ownOfReact.has(name))
  return Object.assign(wrapper, Object.fromEntries(statics)) as Wrapper &
    Omit<Wrapped, keyof Wrapper>
}
