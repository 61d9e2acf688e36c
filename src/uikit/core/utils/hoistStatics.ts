const reactStatics = new Set([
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

/** Copies the static members of a component to its wrapper, except those that React itself uses (`reactStatics`). */
export function hoistStatics<Wrapper extends object, Wrapped extends object>(
  wrapper: Wrapper,
  wrapped: Wrapped,
): Wrapper & Omit<Wrapped, keyof Wrapper> {
  const statics = Object.entries(wrapped).filter(([name]) => !reactStatics.has(name))
  return Object.assign(wrapper, Object.fromEntries(statics)) as Wrapper &
    Omit<Wrapped, keyof Wrapper>
}
