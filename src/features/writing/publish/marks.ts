export const adultMark = { name: 'isAgeRestrictedContent', label: '18+ Story' } as const
