import { createUikitContext } from './createUikitContext'
import { NativeUIKit } from './NativeUIKit'

const family = createUikitContext(NativeUIKit)

export const DefaultNativeUIKit = family.DefaultNativeUIKit
export const UikitContext = family.UikitContext
export const UikitProvider = family.UikitProvider
export const UikitConsumer = family.UikitConsumer
export const useUikit = family.useUikit
export const withUikit = family.withUikit
