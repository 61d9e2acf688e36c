const offset = 7 * 60

/**
 * A moment that reads as on a clock in Jakarta, seven hours ahead of UTC all year. Formatting a
 * date through the phone's own clock would go wrong in the hours that its zone skips or repeats.
 */
export class JakartaDate extends Date {
  override getTimezoneOffset() {
    return -offset
  }
}

const fields = ['FullYear', 'Month', 'Date', 'Hours', 'Minutes', 'Seconds', 'Milliseconds'] as const

for (const field of fields) {
  define(`get${field}`, date => onClock(date)[`getUTC${field}`]())
  define(`set${field}`, (date, ...values) => {
    const clock = onClock(date)
    const set: (...values: number[]) => number = clock[`setUTC${field}`]
    return date.setTime(set.apply(clock, values) - offset * 60_000)
  })
}
define('getDay', date => onClock(date).getUTCDay())

function onClock(date: Date) {
  return new Date(date.getTime() + offset * 60_000)
}

function define(name: string, method: (date: Date, ...values: number[]) => number) {
  Object.defineProperty(JakartaDate.prototype, name, {
    value(this: Date, ...values: number[]) {
      return method(this, ...values)
    },
  })
}
