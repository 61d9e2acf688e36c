import type {
  BeforeInputHandler,
  DecorateHandler,
  DecorationRange,
  DocumentEditor,
  InputEvent,
  KeyEvent,
  KeyHandler,
  Normalizer,
} from './types'
import { noop } from './utils'

/** A handler passes the event on to the following ones by calling `next`. */
export const composeOnKeyDownHandler =
  (...handlers: KeyHandler[]): KeyHandler =>
  (event, editor, next) =>
    runChain(handlers, (handler, callNext) => handler(event, editor, callNext), next)

export function composeOnKeyDown(...handlers: KeyHandler[]) {
  const handler = composeOnKeyDownHandler(...handlers)
  return (editor: DocumentEditor) => (event: KeyEvent) => handler(event, editor, noop)
}

export const composeOnDomBeforeInput =
  (...handlers: BeforeInputHandler[]) =>
  (editor: DocumentEditor) =>
  (event: InputEvent) =>
    runChain<BeforeInputHandler, unknown>(
      handlers,
      (handler, callNext) => handler(event, editor, callNext),
      noop,
    )

export const composeNormalizer =
  (...normalizers: Normalizer[]): Normalizer =>
  (entry, editor, next) =>
    runChain(normalizers, (normalize, callNext) => normalize(entry, editor, callNext), next)

/** Each handler gets the ranges that the previous handler has passed to `next`. */
export const composeDecorateHandler =
  (...handlers: DecorateHandler[]): DecorateHandler =>
  (entry, ranges, editor, next = returnRanges) => {
    const run = (index: number, list: Ranges): Ranges =>
      index < handlers.length
        ? handlers[index](entry, list, editor, passedOn => run(index + 1, passedOn))
        : next(list)
    return run(0, ranges)
  }

export function composeDecorate(...handlers: DecorateHandler[]) {
  const handler = composeDecorateHandler(...handlers)
  return (editor: DocumentEditor) => (entry: Parameters<DecorateHandler>[0]) =>
    handler(entry, noRanges, editor)
}

type Ranges = readonly DecorationRange[]

const noRanges: Ranges = Object.freeze([])

const returnRanges = (ranges: Ranges) => ranges

function runChain<Handler, Result>(
  handlers: readonly Handler[],
  call: (handler: Handler, next: () => Result) => Result,
  next: () => Result,
): Result {
  const run = (index: number): Result =>
    index < handlers.length ? call(handlers[index], () => run(index + 1)) : next()
  return run(0)
}
