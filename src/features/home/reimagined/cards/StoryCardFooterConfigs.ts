/** The controls that the footer of a card leaves out. */
export enum StoryCardFooterConfigs {
  DISABLE_SHARE,
  DISABLE_LIKE,
  DISABLE_COMMENT,
}
