import type { PickersModule } from './types'

export * from './types'
export const { pickDate, DateSpinner, OptionPicker } = {} as PickersModule
