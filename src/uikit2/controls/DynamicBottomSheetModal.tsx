import { type ComponentType, type Ref, useImperativeHandle, useRef, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { BottomSheet, type BottomSheetHandle } from '@/platform/bottomSheet'
import { useWindowSize } from '@/platform/window'
import { colors } from '../primitives/colors'
import { useTheme } from '../primitives/ThemeProvider'
import {
  DEFAULT_OPTIONS,
  getBottomSheetConfiguration,
  type SheetOptions,
} from './bottomSheetConfig'

export interface SheetRequest<Props extends object = object> {
  Component?: ComponentType<Props>
  props?: Props
  options?: SheetOptions
}

export interface SheetController {
  /** Opens the sheet with the component. If it is open already, its content changes at once. */
  present<Props extends object>(request: SheetRequest<Props>): void
  dismiss(): void
  /** Moves the sheet to the smallest of its heights. */
  collapse(): void
  /** Moves the sheet to the largest of its heights. */
  expand(): void
}

export interface DynamicBottomSheetModalProps {
  ref?: Ref<SheetController>
  modalStyle?: StyleProp<ViewStyle>
  backdropStyle?: StyleProp<ViewStyle>
}

export function DynamicBottomSheetModal({
  ref,
  modalStyle,
  backdropStyle,
}: DynamicBottomSheetModalProps) {
  const { type, scheme } = useTheme()
  const { height: windowHeight } = useWindowSize()
  const sheet = useRef<BottomSheetHandle>(null)
  const [request, setRequest] = useState<SheetRequest>()

  useImperativeHandle(ref, () => ({
    present(next) {
      setRequest(next as SheetRequest)
      // Reopens the sheet if it is still closing after the previous request.
      sheet.current?.open()
    },
    dismiss: () => sheet.current?.close(),
    collapse: () => sheet.current?.collapse(),
    expand: () => sheet.current?.expand(),
  }))

  if (!request) return null
  const { Component, props, options = DEFAULT_OPTIONS } = request
  const background = colors[scheme.backgroundPrimary]
  return (
    <BottomSheet
      ref={sheet}
      {...getBottomSheetConfiguration(options, windowHeight * 0.9)}
      onClosed={() => {
        // Must come before `onDismiss`. Otherwise, if that calls `present`, the new request would be cleared.
        setRequest(undefined)
        options.onDismiss?.()
      }}
      handleStyle={{ backgroundColor: colors[scheme.separator] }}
      style={[panelStyle, { backgroundColor: background }, modalStyle]}
      backdropStyle={[
        { backgroundColor: type === 'dark' ? colors[scheme.backgroundSecondary] : colors.black },
        { opacity: 0.8 },
        backdropStyle,
      ]}
    >
      {Component && <Component {...props} />}
    </BottomSheet>
  )
}

const panelStyle: ViewStyle = {
  paddingHorizontal: 12,
  paddingTop: 12,
  paddingBottom: 20,
  borderTopLeftRadius: 12,
  borderTopRightRadius: 12,
}
