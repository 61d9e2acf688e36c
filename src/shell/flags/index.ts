export { FeatureFlag } from './FeatureFlag'
export { FeatureFlagConstant, registeredFeatures } from './FeatureFlagConstant'
export {
  Feature,
  FeatureConsumer,
  FeatureFlagContext,
  FeatureProvider,
  useFeature,
  withFeature,
} from './FeatureFlagContext'
export { FeatureFlagDevTools, type FlagPair } from './FeatureFlagDevTools'
