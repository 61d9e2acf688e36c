import { createUikitContext } from '@/uikit/core/createUikitContext'
import { NativeUIKit } from './NativeUIKit'

export const { UikitContext, UikitProvider, UikitConsumer, useUikit, withUikit } =
  createUikitContext(NativeUIKit)
