import { memo, type ReactNode, type Ref, useEffect, useState } from 'react'
import { Keyboard, StyleSheet, TextInput, type TextInputProps } from 'react-native'
import { Text } from '../../core/primitives/Text'
import { View, type ViewProps } from '../../core/primitives/View'
import { colors, type PaletteName } from '../../core/theme/colors'
import { useTheme } from '../../core/theme/ThemeProvider'
import { useUikit } from '../../core/UikitContext'
import { AddOnRenderer } from './AddOnRenderer'
import { FieldLabel } from './FieldLabel'
import { InputableContainer } from './InputableContainer'

type FieldType = 'text' | 'password' | 'number' | 'email' | 'tel' | 'textarea' | 'url'

/** Value, handlers and settings of the text input. */
interface InputProps
  extends Omit<TextInputProps, 'onChange' | 'onChangeText' | 'onEndEditing' | 'editable'> {
  disabled?: boolean
  /** `text` doesn't contain the `unwantedSpaces` of the field's type. */
  onChange?: (text: string) => void
  /** Called when the field loses the focus, and when the keyboard closes after the reader has typed. */
  onEndEditing?: () => void
  onSubmit?: () => void
}

export interface FormInputProps
  extends Omit<TextInputProps, 'onChange' | 'onChangeText' | 'value'> {
  type?: FieldType
  size?: 'small'
  label?: string
  required?: boolean
  helperText?: string
  errorText?: string
  /** Ignored: the value is in `inputProps`. */
  value?: unknown
  /** Shows a counter. It doesn't limit the text. */
  maximumCharacter?: number
  addOnLeft?: ReactNode
  addOnRight?: ReactNode
  addOnLeftAction?: () => void
  addOnRightAction?: () => void
  backgroundColor?: PaletteName
  borderRadius?: number
  editorRef?: Ref<TextInput>
  qaTag?: string
  inputProps?: InputProps
}

const keyboards: Partial<Record<FieldType, TextInputProps['keyboardType']>> = {
  number: 'numeric',
  email: 'email-address',
  tel: 'phone-pad',
  password: 'default',
  text: 'default',
  textarea: 'default',
  url: 'default',
}

const spacesAround = /^\s+|\s+$/g
const allSpaces = /\s/g
const unwantedSpaces: Partial<Record<FieldType, RegExp>> = {
  email: spacesAround,
  url: spacesAround,
  tel: allSpaces,
  number: allSpaces,
}

const sizeStyles = {
  regular: { fontSize: 16, paddingVertical: 5, paddingHorizontal: 12, line: 38, area: 102 },
  small: { fontSize: 14, paddingVertical: 2, paddingHorizontal: 8, line: 30, area: 86 },
}

/** A labelled text field. The value and its handlers are in `inputProps`. */
export const FormInput = memo(function FormInput(props: FormInputProps) {
  const {
    type,
    size,
    label,
    required,
    helperText,
    errorText,
    maximumCharacter,
    placeholder = '',
    addOnLeft,
    addOnRight,
    addOnLeftAction,
    addOnRightAction,
    backgroundColor,
    editorRef,
    qaTag,
    inputProps = {},
    value: _ignored,
    ...others
  } = props
  const { scheme, formInput } = useTheme()
  const { fontFamily } = useUikit()
  const [isRevealed, setIsRevealed] = useState(false)
  const [isFocused, setIsFocused] = useState(false)
  const { disabled, onChange, onEndEditing, onSubmit, style, ...settings } = inputProps
  const field = useTextWithoutSpaces(type && unwantedSpaces[type], settings.value, onChange)
  const setIsEditing = useKeyboardClose(onEndEditing)
  const submit = useSubmitAfterRender(onSubmit)
  const sizeStyle = size === 'small' ? sizeStyles.small : sizeStyles.regular
  const isArea = type === 'textarea'
  const isPassword = type === 'password'
  const { text } = disabled ? formInput.disabled : formInput.default

  return (
    <View>
      <FieldLabel
        label={label}
        required={required}
        helperText={helperText}
        tags={
          qaTag
            ? {
                row: `view-label-${qaTag}`,
                label: `label-${qaTag}`,
                mandatory: `label-mandatory-${qaTag}`,
                helper: `helper-text-${qaTag}`,
              }
            : undefined
        }
      />
      <InputableContainer
        disabled={disabled}
        backgroundColor={backgroundColor}
        borderColor={errorText ? 'red' : isFocused ? scheme.accent : scheme.input.border}
        {...(others as ViewProps)}
        minHeight={isArea ? sizeStyle.area : sizeStyle.line}
        maxHeight={isArea ? sizeStyle.area : undefined}
      >
        {!isArea && !isPassword && <AddOn addOn={addOnLeft} action={addOnLeftAction} />}
        <TextInput
          selectionColor="rgba(19, 124, 189, 0.5)"
          // Otherwise Android's caret would also be translucent, and could hardly be seen.
          cursorColor={colors[text]}
          {...settings}
          ref={editorRef}
          accessible
          accessibilityLabel={qaTag ? `text-${qaTag}` : label || placeholder}
          placeholder={settings.placeholder ?? placeholder}
          placeholderTextColor={colors[scheme.input.textPlaceholder]}
          underlineColorAndroid="transparent"
          secureTextEntry={isPassword && !isRevealed}
          // Otherwise the keyboard would learn a password that is visible.
          autoCorrect={isPassword ? false : settings.autoCorrect}
          editable={!disabled}
          value={field.value}
          onChangeText={text => {
            setIsEditing(true)
            field.change(text)
          }}
          onSubmitEditing={submit}
          onFocus={event => {
            settings.onFocus?.(event)
            setIsFocused(true)
          }}
          onBlur={event => {
            settings.onBlur?.(event)
            onEndEditing?.()
            setIsFocused(false)
            setIsEditing(false)
          }}
          {...others}
          keyboardType={type && keyboards[type]}
          multiline={isArea}
          numberOfLines={isArea ? 5 : 1}
          style={[
            styles.input,
            {
              color: colors[text],
              fontFamily: fontFamily?.default,
              fontSize: sizeStyle.fontSize,
              paddingVertical: sizeStyle.paddingVertical,
              paddingHorizontal: sizeStyle.paddingHorizontal,
              minHeight: isArea ? undefined : sizeStyle.line,
              textAlignVertical: isArea ? 'top' : 'center',
            },
            isArea && styles.area,
            isFocused && settings.autoComplete && styles.newLayout,
            style,
          ]}
        />
        {isPassword && (
          <AddOn
            addOn={isRevealed ? 'eye' : 'eye-off'}
            action={() => setIsRevealed(!isRevealed)}
            label={isRevealed ? 'Sembunyikan kata sandi' : 'Tampilkan kata sandi'}
          />
        )}
        {!isArea && !isPassword && <AddOn addOn={addOnRight} action={addOnRightAction} />}
      </InputableContainer>
      {(errorText || Boolean(maximumCharacter)) && (
        <View flexDirection="row" marginTop={6}>
          {errorText ? (
            <View flex={5}>
              <Text size="small" color="red" qaTag={qaTag && `error-text-${qaTag}`}>
                {errorText}
              </Text>
            </View>
          ) : null}
          {maximumCharacter ? (
            <View flex={2} flexAlignItems="flex-end">
              <Text size="small" color={formInput.default.subText}>
                {`${settings.value?.length ?? 0}/${maximumCharacter}`}
              </Text>
            </View>
          ) : null}
        </View>
      )}
    </View>
  )
})

/**
 * Keyboards add a space after a suggested email or phone number, and readers type spaces between digits. `onChange` gets
 * the text without them, because nobody would see why it is rejected. The field keeps them: replacing its text would
 * disturb the keyboard.
 */
function useTextWithoutSpaces(
  unwanted: RegExp | undefined,
  value?: string,
  onChange?: (text: string) => void,
) {
  const [typed, setTyped] = useState('')
  const clean = (text: string) => (unwanted ? text.replace(unwanted, '') : text)
  return {
    value: clean(typed) === value ? typed : value,
    change(text: string) {
      setTyped(text)
      onChange?.(clean(text))
    },
  }
}

/**
 * Android's back button closes the keyboard without a blur. Some phones also close it when the focus moves to a password,
 * to open another one, so `onClose` is only called after the reader has typed in this field.
 */
function useKeyboardClose(onClose?: () => void) {
  const [isEditing, setIsEditing] = useState(false)
  useEffect(() => {
    if (!isEditing || !onClose) return
    const subscription = Keyboard.addListener('keyboardDidHide', onClose)
    return () => subscription.remove()
  }, [isEditing, onClose])
  return setIsEditing
}

/**
 * On a busy phone the last letter and the keyboard's key can arrive together. `onSubmit` reads the text from the parent's
 * state, so it is called after the letter has been rendered.
 */
function useSubmitAfterRender(onSubmit?: () => void) {
  const [submits, setSubmits] = useState(0)
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each press of the key
  useEffect(() => {
    if (submits > 0) onSubmit?.()
  }, [submits])
  return () => setSubmits(count => count + 1)
}

interface AddOnProps {
  addOn?: ReactNode
  action?: () => void
  label?: string
}

function AddOn({ addOn, action, label }: AddOnProps) {
  if (!addOn) return null
  return (
    <View paddingX={12}>
      <AddOnRenderer addOn={addOn} addOnAction={action} label={label} />
    </View>
  )
}

const styles = StyleSheet.create({
  // Without an outline, because the box around it shows the focus.
  input: { flex: 1, minWidth: 120, borderWidth: 0, outlineWidth: 0 },
  area: { alignSelf: 'stretch' },
  // Looks the same, but makes React Native call the native field's `layout()` again. Android's autofill ignores a field
  // without a `layout()` since its page was attached (`View.isLaidOut`). A page is attached after its first layout, and
  // again when the reader returns to it. Fields without autofill don't get this style: the new layout would close the menu
  // of a long press on their text.
  newLayout: { position: 'static' },
})
