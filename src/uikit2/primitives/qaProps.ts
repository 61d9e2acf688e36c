/** The props for a test tag. `dataSet` becomes the attribute "data-qa-id" in a browser. */
export function qaProps(qaTag: string | undefined) {
  return qaTag ? { testID: qaTag, accessibilityLabel: qaTag, dataSet: { qaId: qaTag } } : undefined
}
