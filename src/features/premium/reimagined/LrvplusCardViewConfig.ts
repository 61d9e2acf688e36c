export enum LrvplusCardViewConfig {
  PLACEHOLDER,
  SHOW_TITLE,
}
