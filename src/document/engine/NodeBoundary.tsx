import { Component, type ReactNode } from 'react'
import { crashReporter } from '@/platform/crashReporter'

/** An error boundary for one block. If its render throws, only this block is missing from the story. */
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
