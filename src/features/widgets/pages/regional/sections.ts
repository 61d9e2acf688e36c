import { getMap, setMap } from '@/core/data/store'

/** The tab for stories near the reader. The other tabs have their province's `name`. */
export const AROUND = 'sekitarmu'

export interface Province {
  name: string
  displayName: string
}

const STORAGE_KEY = 'kabarDaerahProvince'

/** The province that the reader chose last. */
export function readProvince(): Province | undefined {
  const { name, displayName } = getMap<Partial<Province>>(STORAGE_KEY) ?? {}
  return name && displayName ? { name, displayName } : undefined
}

export const storeProvince = (province: Province) => setMap(STORAGE_KEY, province)
