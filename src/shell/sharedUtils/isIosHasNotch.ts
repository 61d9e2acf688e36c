const notched: Record<string, number[]> = {
  iPhone10: [3, 4, 5, 6],
  iPhone11: [2, 4, 6, 8],
  iPhone12: [1, 3, 5, 8],
  iPhone13: [1, 2, 3, 4],
  iPhone14: [2, 3, 4, 5, 6, 7, 8],
  iPhone15: [2, 3, 4, 5],
  iPhone16: [1, 2],
  iPhone17: [1, 2, 3, 4, 5],
  iPhone18: [1, 2, 3, 4],
}

/** `deviceId` is the model's identifier, such as "iPhone12,1". */
export function isIosHasNotch(deviceId: string) {
  const [family, variant] = deviceId.split(',')
  return notched[family]?.includes(Number(variant)) ?? false
}
