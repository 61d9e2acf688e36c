/** A test tag as the platform carries it. `dataSet` becomes the attribute "data-qa-id" in a browser. */
export function qaProps(qaTag: string | undefined) {
  return qaTag ? { testID: qaTag, accessibilityLabel: qaTag, dataSet: { qaId: qaTag } } : undefined
}
