/*
 * Shows the second kit's button in a row for each variant, followed by a full-width button, the
 * spinner and a placeholder.
 */
import { Button, Placeholder, Spinner, Text, View } from '@/uikit2'

/**
 * `as const` keeps the exact strings in the type, so a name that `Button` doesn't accept fails to
 * compile.
 */
const variants = ['primary', 'line', 'danger', 'transparent', 'glass', 'white-glass'] as const
const sizes = ['regular', 'small', 'x-small'] as const

/**
 * Each row holds seven buttons: three sizes, a disabled one, two with an icon alone and a link.
 * The `white-glass` row gets a grey background so that its buttons stand out; the others pass
 * `undefined`.
 */
export default function SecondButtons() {
  return (
    <View flexGap={20}>
      {variants.map(variant => (
        <View
          key={variant}
          flexDirection="row"
          flexWrap="wrap"
          flexGap={8}
          padding={8}
          backgroundColor={variant === 'white-glass' ? 'gray60' : undefined}
        >
          {sizes.map(size => (
            <Button key={size} variant={variant} size={size} leftIcon={{ name: 'bell-plus' }}>
              {variant}
            </Button>
          ))}
          <Button variant={variant} disabled>
            disabled
          </Button>
          <Button variant={variant} rounded icon={{ name: 'search' }} />
          <Button variant={variant} size="small" icon={{ name: 'loader' }} />
          <Button variant={variant} to="/somewhere" rightIcon={{ name: 'chevron-right' }}>
            link
          </Button>
        </View>
      ))}
      <Button block>block</Button>
      <View flexDirection="row" flexGap={12}>
        <Spinner />
        <Text>Spinner</Text>
      </View>
      <Placeholder ratio={[16, 9]} />
    </View>
  )
}
