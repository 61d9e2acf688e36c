/*
 * Draws its rows from the kit's own style maps, so a variant or size that is added there appears
 * here without a change. Each variant is shown with text, with icon and text, with an icon alone,
 * and disabled. The last sample covers layout, a link and custom content.
 */
import { Button, Space, Text } from '@/uikit'
import { buttonSizeStyleMap, buttonVariantConfigMap } from '@/uikit/controls/buttons/buttonMaps'
import { Sample } from '../Sample'

/**
 * `Object.keys` is typed as plain strings, so the cast restores the key type that `variant` needs.
 * The map's key order is also the order on the page.
 */
const variants = Object.keys(buttonVariantConfigMap) as (keyof typeof buttonVariantConfigMap)[]
const sizes = Object.keys(buttonSizeStyleMap) as (keyof typeof buttonSizeStyleMap)[]

export default function FirstButton() {
  return (
    <>
      <Sample name="Button: variants">
        {variants.map(variant => (
          <Space key={variant} direction="horizontal" size="small">
            <Button variant={variant}>{variant}</Button>
            <Button variant={variant} icon="share">
              Bagikan
            </Button>
            <Button variant={variant} icon="close" />
            <Button variant={variant} disabled>
              Mati
            </Button>
          </Space>
        ))}
      </Sample>
      <Sample name="Button: sizes, round">
        {sizes.map(size => (
          <Button key={size} size={size} icon="add" variant="primary" round>
            {size}
          </Button>
        ))}
      </Sample>
      <Sample name="Button: as a block, as a link, with a text of its own">
        <Button block variant="primary" icon="chevron-next" iconPosition="right">
          Selengkapnya
        </Button>
        <Button to="/register" variant="line">
          Daftar
        </Button>
        <Button noPadding variant="text">
          <Text color="red">Teks sendiri</Text>
        </Button>
      </Sample>
    </>
  )
}
