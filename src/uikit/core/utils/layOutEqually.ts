/** For a row whose items are all as wide. Only so does the row know its length before it has drawn them. */
export const layOutEqually = (width: number) => (_items: unknown, index: number) => ({
  length: width,
  offset: width * index,
  index,
})
