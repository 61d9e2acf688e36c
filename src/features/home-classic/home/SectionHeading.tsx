import { Heading, Icon, LabelLink, Separator, View } from '@/uikit'

interface Props {
  /** The page that shows the whole section. */
  to: string
  onClick?: () => void
  title: string
}

/** The title of a compartment, which leads on to the page of its contents. */
export const SectionHeading = ({ to, onClick, title }: Props) => (
  <View paddingX={12}>
    <LabelLink to={to} onClick={onClick}>
      <Heading
        variant="red"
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
