import { codepushPackageToText } from './updateTexts'

test.each([
  [
    { label: 'v2', packageSize: 2.5 * 1048576, isMandatory: false },
    'packageSize: 2.50 MB',
    'isMandatory: false',
  ],
  [{ label: 'v2' }, 'packageSize: -', 'isMandatory: -'],
])('%j becomes a text of twelve lines', (update, ...lines) => {
  const text = codepushPackageToText(update).split('\n')
  expect(text).toHaveLength(12)
  expect(text).toEqual(expect.arrayContaining(['label: v2', ...lines]))
})
