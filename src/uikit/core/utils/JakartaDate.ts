const offset = 7 * 60

/**
 * A date whose getters and setters use Jakarta's time zone, which is always UTC+7. Adding the difference to a plain
 * `Date` would give wrong results when daylight saving time starts or ends in the phone's time zone.
 */
export class JakartaDate extends Date {
  override getTimezoneOffset() {
    return -offset
  }
}

const fields = ['FullYear', 'Month', 'Date', 'Hours', 'Minutes', 'Seconds', 'Milliseconds'] as const

for (const field of fields) {
  define(`get${field}`, date => shiftedToJakarta(date)[`getUTC${field}`]())
  define(`set${field}`, (date, ...values) => {
    const clock = shiftedToJakarta(date)
    const set: (...values: number[]) => number = clock[`setUTC${field}`]
    return date.setTime(set.apply(clock, values) - offset * 60_000)
  })
}
define('getDay', date => shiftedToJakarta(date).getUTCDay())

function shiftedToJakarta(date: Date) {
  return new Date(date.getTime() + offset * 60_000)
}

function define(name: string, method: (date: Date, ...values: number[]) => number) {
  Object.defineProperty(JakartaDate.prototype, name, {
    value(this: Date, ...values: number[]) {
      return method(this, ...values)
    },
  })
}
