/** Expands one to four values to top, right, bottom and left, as in CSS. */
export function shorthandSides<Value>(
  values: Value | readonly Value[],
): [Value, Value, Value, Value] {
  const list = (Array.isArray(values) ? values : [values]) as readonly Value[]
  if (list.length < 1 || list.length > 4) {
    throw new Error('values length must be longer than 0 and less than equal to 4')
  }
  const [top, right = top, bottom = top, left = right] = list
  return [top, right, bottom, left]
}
