import { Heading, Icon, LabelLink, Separator, View } from '@/uikit'

interface Props {
  /** The page that shows the whole section. */
  to: string
  onClick?: () => void
  title: string
  qaTag?: string
  /** Set while the section is loading. Then the heading isn't a link. */
  placeholder?: boolean
}

/** The title of a compartment, and a link to the page with all of its content. */
export const SectionHeading = ({ to, onClick, title, qaTag, placeholder }: Props) => (
  <View paddingX={12}>
    <LabelLink to={to} onClick={onClick} disabled={placeholder}>
      <Heading
        variant="red"
        qaTag={qaTag}
        placeholder={placeholder}
        rightElement={
          <View flexDirection="row" flexAlignItems="center" flexJustifyContent="center">
            <Icon name="chevron-next" tintColor="primary" />
          </View>
        }
      >
        {title}
      </Heading>
    </LabelLink>
    <Separator />
  </View>
)
