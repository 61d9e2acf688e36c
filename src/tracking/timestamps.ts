/** In microseconds, as the tracking services expect it. */
export const getTimestamp = () => Date.now() * 1000

export const convertMilisecondTimeIntoDate = (value: number) => new Date(value / 1000)
