import { getString, setString } from '@/core/data/store'
import { randomUUID } from '@/platform/randomUUID'
import { bucketOf } from './bucketOf'

interface CookieRequest {
  cookies: Record<string, string | undefined>
}

interface CookieResponse {
  cookie: (key: string, value: string) => void
}

/** Stores texts in the cookies of `req` and `res`, or without these in the app's own storage. */
export class Cache {
  constructor(
    private req?: CookieRequest,
    private res?: CookieResponse,
  ) {}

  get(key: string) {
    return this.req ? this.req.cookies[key] : getString(key)
  }

  set(key: string, value: string) {
    if (this.res) return this.res.cookie(key, value)
    setString(key, value)
  }
}

/** Enables each flag for a percentage of all entities, such as devices. Stores this entity's bucket for each flag. */
export class FeatureFlag {
  readonly entityId: string
  readonly featuresMap: Map<string, number>
  readonly activeFeaturesMap = new Map<string, boolean>()
  readonly cache?: Cache

  constructor(
    entityId?: string,
    features: [name: string, percentage: number][] = [],
    req?: CookieRequest,
    res?: CookieResponse,
    noCache = false,
  ) {
    if (!noCache) this.cache = new Cache(req, res)
    this.entityId = entityId || this.cache?.get('ff-anonymousId') || randomUUID()
    if (!entityId) this.cache?.set('ff-anonymousId', this.entityId)
    this.featuresMap = new Map(features)
    for (const [name, percentage] of features) {
      this.activeFeaturesMap.set(name, percentage >= this.rememberedBucket(name))
    }
  }

  isActive = (name: string) => Boolean(this.activeFeaturesMap.get(name))

  generateFeatureValue = (name: string) => bucketOf(`${name}:${this.entityId}`)

  peek = (name: string) => Number(this.generateFeatureValue(name))

  private rememberedBucket(name: string) {
    const key = `${name}_-_${this.entityId}`
    const known = this.cache?.get(key)
    if (known) return Number(known)
    const bucket = this.generateFeatureValue(name)
    this.cache?.set(key, String(bucket))
    return bucket
  }
}
