const jakartaOffset = 7 * 60 * 60 * 1000

/** A date whose fields read, on this phone's clock, what the clock in Jakarta shows at that moment. */
export function toJakartaTime(date: Date): Date {
  const jakarta = new Date(date.getTime() + jakartaOffset)
  return new Date(
    jakarta.getUTCFullYear(),
    jakarta.getUTCMonth(),
    jakarta.getUTCDate(),
    jakarta.getUTCHours(),
    jakarta.getUTCMinutes(),
    jakarta.getUTCSeconds(),
    jakarta.getUTCMilliseconds(),
  )
}
