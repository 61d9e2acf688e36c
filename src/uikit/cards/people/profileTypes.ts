export interface HeaderProfile {
  name: string
  avatar?: string
  cover?: string
  /** The text with which the user or publisher introduces themselves. */
  caption?: string
  isPublisher?: boolean
  info: {
    /** How many accounts the profile follows, and how many follow it. */
    followCount?: number | null
    followerCount?: number | null
    verified?: boolean
    /** For "inactive" and "banned", `DeactivationNotice` replaces the details of the profile. */
    status?: string
    companyName?: string
    additionalLink?: { text?: string; to?: string; onNavigateTo?: () => void }
    website?: string
    socialMedia?: { facebook?: string; twitter?: string; instagram?: string }
  }
}
