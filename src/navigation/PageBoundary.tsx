import { Component, type ReactNode } from 'react'
import { crashReporter } from '@/platform/crashReporter'
import { InvariantView } from '@/shell/InvariantView'
import { t } from '@/shell/texts'
import { Button, View } from '@/uikit'

interface Props {
  children?: ReactNode
  /** Replaces the error page, for components that aren't a whole page. */
  fallback?: ReactNode
}

/** Catches the errors of a page, also if its code can't be loaded, so that the rest of the app still works. */
export class PageBoundary extends Component<Props, { isBroken: boolean }> {
  override state = { isBroken: false }

  static getDerivedStateFromError = () => ({ isBroken: true })

  override componentDidCatch(error: Error) {
    crashReporter.exception(error, { level: 'error' })
  }

  retry = () => this.setState({ isBroken: false })

  override render() {
    if (!this.state.isBroken) return this.props.children
    if (this.props.fallback !== undefined) return this.props.fallback
    return (
      <View flex={1} flexJustifyContent="center">
        <InvariantView>
          <View flexAlignItems="center" marginTop={20}>
            <Button onClick={this.retry}>{t('common:try-reloading', 'Coba muat ulang')}</Button>
          </View>
        </InvariantView>
      </View>
    )
  }
}
