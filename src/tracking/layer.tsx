import {
  type ComponentType,
  createContext,
  type ReactNode,
  use,
  useEffect,
  useLayoutEffect,
  useState,
} from 'react'

/** What a component declares about the events sent from inside it, and what an event itself says. */
export interface TrackingPart {
  /** A value of `EventTypes`. An event that ends up without a name is a page view. */
  name?: string | null
  /** A value of `PageTypes`. */
  page?: string | null
  /** The page of the screen that holds the tabs or sections which send page views of their own. */
  parent_page?: string | null
  /** A value of `CardTypes`. */
  card?: string | null
  context?: Record<string, unknown> | null
  user_id?: string | null
  articleId?: string | null
  /** The key of the route whose screen sends it. Every screen declares it. */
  routeKey?: string
}

export interface TrackingOptions {
  /** Sends the part once, merged with the parts around it, when the component mounts. */
  dispatchOnMount?: boolean
}

export interface Tracking {
  /** Sends one event, merged over the parts of every component around the caller. */
  trackEvent: (event?: TrackingPart) => void
}

interface TrackingHandle extends Tracking {
  /** Lays the part around its children, so that their events carry it too. */
  Track: ComponentType<{ children?: ReactNode }>
}

/**
 * Declares a part for everything sent through the result, and for the children of `<Track>`.
 *
 *     const { trackEvent, Track } = useTracking({ page: PageTypes.HOME }, { dispatchOnMount: true })
 *
 * `trackEvent` and `Track` keep their identity. The part is read when an event is sent, so a changed
 * part draws nothing anew.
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

/** The same as an element, for a part that only its children need. */
export function Track({
  part,
  dispatchOnMount,
  children,
}: TrackingOptions & { part?: TrackingPart; children?: ReactNode }) {
  const { Track: Inner } = useTracking(part, { dispatchOnMount })
  return <Inner>{children}</Inner>
}

/** Wraps a component in a part, fixed or made from its props, and hands it `tracking`. */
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

/** The outermost level: every event sent below arrives at `send`, fully merged. */
export function TrackingRoot({ send, children }: { send: Send; children?: ReactNode }) {
  const { Track: Inner } = useScope(send, {}).handle
  return <Inner>{children}</Inner>
}

/** The inner part wins, field by field and within `context` key by key; a field without a value says nothing. */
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
