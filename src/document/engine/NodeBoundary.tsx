import { Component, type ReactNode } from 'react'
import { crashReporter } from '@/platform/crashReporter'

/** A block that can't be drawn takes no room; the story around it stays readable. */
export class NodeBoundary extends Component<{ type?: string; children: ReactNode }> {
  state = { hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  componentDidCatch(error: Error) {
    crashReporter.exception(error, { extra: { nodeType: this.props.type } })
  }

  render() {
    return this.state.hasFailed ? null : this.props.children
  }
}
