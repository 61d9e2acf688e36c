import type { ReactNode } from 'react'

export const StoryEditorWrapper = ({ children }: { children?: ReactNode }) => children
