import {
  type ComponentType,
  createContext,
  type ReactNode,
  use,
  useEffect,
  useLayoutEffect,
  useState,
} from 'react'

/**
 * Fields of tracking events. A component declares some of them for all events that are sent inside it,
 * and each event adds its own.
 */
export interface TrackingPart {
  /** A value of `EventTypes`. An event that ends up without a name is a page view. */
  name?: string | null
  /** A value of `PageTypes`. */
  page?: string | null
  /** For a tab or section that sends page views of its own: the `page` of the whole screen. */
  parent_page?: string | null
  /** A value of `CardTypes`. */
  card?: string | null
  context?: Record<string, unknown> | null
  user_id?: string | null
  articleId?: string | null
  /** The key of the route whose screen sends the event. Every screen declares it. */
  routeKey?: string
}

export interface TrackingOptions {
  /**
   * Sends an event when the component mounts: the part, merged with the parts around it. Without a `name` it is a page
   * view.
   */
  dispatchOnMount?: boolean
}

export interface Tracking {
  /** Sends one event. Its fields override those that the components around the caller add. */
  trackEvent: (event?: TrackingPart) => void
}

interface TrackingHandle extends Tracking {
  /** Adds the part to all events of its children. */
  Track: ComponentType<{ children?: ReactNode }>
}

/**
 * Adds a part to the events that are sent with the returned `trackEvent`, and to those of the children of `<Track>`.
 *
 *     const { trackEvent, Track } = useTracking({ page: PageTypes.HOME }, { dispatchOnMount: true })
 *
 * `trackEvent` and `Track` are stable references. The part is read when an event is sent, so a changed part doesn't
 * re-render anything.
 */
export function useTracking(
  part: TrackingPart = {},
  { dispatchOnMount = false }: TrackingOptions = {},
): TrackingHandle {
  const scope = useScope(use(TrackingContext), part)
  // biome-ignore lint/correctness/useExhaustiveDependencies: once per mount, whatever changes later
  useEffect(() => {
    if (dispatchOnMount) scope.send({})
  }, [])
  return scope.handle
}

/** `useTracking` as a component, for a part that only its children need. */
export function Track({
  part,
  dispatchOnMount,
  children,
}: TrackingOptions & { part?: TrackingPart; children?: ReactNode }) {
  const { Track: Inner } = useTracking(part, { dispatchOnMount })
  return <Inner>{children}</Inner>
}

/** Adds a part, fixed or computed from the props, to all events of a component, and passes `tracking` to it. */
export function withTracking<Props extends { tracking: Tracking }>(
  Component: ComponentType<Props>,
  part: TrackingPart | ((props: Omit<Props, 'tracking'>) => TrackingPart) = {},
  options?: TrackingOptions,
) {
  function Tracked(props: Omit<Props, 'tracking'>) {
    const handle = useTracking(typeof part === 'function' ? part(props) : part, options)
    return (
      <handle.Track>
        <Component {...(props as Props)} tracking={handle} />
      </handle.Track>
    )
  }
  Tracked.displayName = `withTracking(${Component.displayName ?? Component.name})`
  return Tracked
}

/**
 * The outermost component. `send` is called with each event from inside it. By then the event also has the fields that
 * the components around its sender have declared.
 */
export function TrackingRoot({ send, children }: { send: Send; children?: ReactNode }) {
  const { Track: Inner } = useScope(send, {}).handle
  return <Inner>{children}</Inner>
}

/**
 * Fields of the inner part override those of the outer one, within `context` key by key. Undefined never overrides a
 * value, and null does so only within `context`.
 */
export function mergeTrackingParts(outer: TrackingPart, inner: TrackingPart): TrackingPart {
  const merged = { ...outer, ...withoutEmpty(inner, value => value == null) }
  if (!outer.context && !inner.context) return merged
  const given = withoutEmpty(inner.context ?? {}, value => value === undefined)
  return { ...merged, context: { ...outer.context, ...given } }
}

function withoutEmpty<T extends object>(record: T, isEmpty: (value: unknown) => boolean) {
  return Object.fromEntries(Object.entries(record).filter(([, value]) => !isEmpty(value)))
}

type Send = (event: TrackingPart) => void

const TrackingContext = createContext<Send>(() => {})

function useScope(outer: Send, part: TrackingPart) {
  const [scope] = useState(() => new Scope(outer, part))
  useLayoutEffect(() => scope.declare(outer, part))
  return scope
}

class Scope {
  readonly handle: TrackingHandle

  constructor(
    private outer: Send,
    private part: TrackingPart,
  ) {
    const Around = ({ children }: { children?: ReactNode }) => (
      <TrackingContext value={this.send}>{children}</TrackingContext>
    )
    this.handle = { trackEvent: (event = {}) => this.send(event), Track: Around }
  }

  declare(outer: Send, part: TrackingPart) {
    this.outer = outer
    this.part = part
  }

  readonly send = (event: TrackingPart) => this.outer(mergeTrackingParts(this.part, event))
}
