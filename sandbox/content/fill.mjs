import { places, quoted } from './places.mjs'

/** Picks a value for every placeholder of a plot. The same story always gets the same values. */
export function valuesFor(slots, random, turn) {
  const place = places[turn % places.length]
  const [source, other] = random.shuffle(quoted)
  const own = Object.entries(slots ?? {}).map(([name, choice]) => [
    name,
    typeof choice[0] === 'number'
      ? grouped(rounded(random.whole(choice[0], choice[1])))
      : choice[turn % choice.length],
  ])
  return {
    kota: place.city,
    provinsi: place.province,
    narasumber: source,
    narasumber2: other,
    ...Object.fromEntries(own),
    place,
  }
}

export const fill = (text, values) =>
  text.replace(/\{(\w+)\}/g, (whole, name) => values[name] ?? whole)

/** In headlines every word of an inserted value begins with a capital letter. */
export const fillHeadline = (text, values) =>
  fill(
    text,
    Object.fromEntries(
      Object.entries(values).map(([name, value]) => [
        name,
        typeof value === 'string'
          ? value.replace(/(^|\s)[a-z]/g, letter => letter.toUpperCase())
          : value,
      ]),
    ),
  )

const rounded = number => (number >= 1000 ? Math.round(number / 50) * 50 : number)
export const grouped = number => String(number).replace(/\B(?=(\d{3})+$)/g, '.')
