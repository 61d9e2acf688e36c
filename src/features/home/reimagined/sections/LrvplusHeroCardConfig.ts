export enum LrvplusHeroCardConfig {
  SHOW_DESCRIPTION,
  SHOW_SUBSCRIBE_BUTTON,
  NOT_PRESSABLE,
}
