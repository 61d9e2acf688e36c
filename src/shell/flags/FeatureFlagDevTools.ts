import { bucketOf } from './bucketOf'

export type FlagPair = [name: string, value: unknown]

/**
 * The app's flags. A forced value overrides the server's, which overrides the default. A number from the server is
 * the percentage of devices for which the flag is on.
 */
export class FeatureFlagDevTools {
  readonly activeFeaturesMap: Map<string, unknown>

  constructor(
    defaults: FlagPair[] = [],
    serverValues: FlagPair[] = [],
    forcedValues?: FlagPair[],
    clientId?: string,
  ) {
    const bucket = clientId ? bucketOf(clientId) : undefined
    this.activeFeaturesMap = new Map(defaults)
    for (const [name, value] of this.registered(serverValues)) {
      this.activeFeaturesMap.set(name, decide(value, bucket))
    }
    for (const [name, value] of this.registered(forcedValues ?? [])) {
      this.activeFeaturesMap.set(name, value)
    }
  }

  isActive = (name: string) => Boolean(this.activeFeaturesMap.get(name))

  private registered(pairs: FlagPair[]) {
    return pairs.filter(([name]) => this.activeFeaturesMap.has(name))
  }
}

function decide(value: unknown, bucket?: number) {
  if (typeof value === 'boolean') return value
  if (typeof value === 'number' && bucket !== undefined) return value > bucket
  throw new Error('feature value contain type number, should has clientId')
}
