const minute = 60_000

/**
 * All dates in the sandbox's data are relative to `now`, the time when the data is created. So after each start or
 * `control/reset` the newest story is a few minutes old.
 */
export function createClock(now = Date.now()) {
  const shifted = ({ minutes = 0, hours = 0, days = 0 }) =>
    (minutes + hours * 60 + days * 1440) * minute
  return {
    now,
    ago: span => new Date(now - shifted(span)).toISOString(),
    ahead: span => new Date(now + shifted(span)).toISOString(),
  }
}
