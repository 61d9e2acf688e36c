import { FormLabel, type FormLabelProps } from './FormLabel'
import { InputContainer, type InputContainerProps } from './InputContainer'
import { getElementHeight, type InputState } from './inputConfig'
import { TextInput, type TextInputProps } from './TextInput'

export interface FormInputProps
  extends Omit<FormLabelProps, 'children' | 'currentCharacter'>,
    Pick<InputContainerProps, 'addOnLeft' | 'addOnRight' | 'borderRadius'>,
    Pick<TextInputProps, 'type' | 'inputProps' | 'inputRef'> {}

/** A text field with its label, messages and add-ons. */
export function FormInput({
  type,
  inputProps,
  inputRef,
  addOnLeft,
  addOnRight,
  borderRadius,
  ...texts
}: FormInputProps) {
  const state: InputState = texts.error ? 'error' : inputProps?.disabled ? 'disabled' : 'default'
  return (
    <FormLabel {...texts} currentCharacter={inputProps?.value?.length}>
      <InputContainer
        alignItems={type === 'textarea' ? 'flex-start' : 'center'}
        height={getElementHeight({ type, numberOfLines: inputProps?.numberOfLines })}
        addOnLeft={addOnLeft}
        addOnRight={addOnRight}
        state={state}
        borderRadius={borderRadius}
        input={
          <TextInput
            type={type}
            state={state}
            inputProps={inputProps}
            inputRef={inputRef}
            qaTag={texts.qaTag}
          />
        }
      />
    </FormLabel>
  )
}
