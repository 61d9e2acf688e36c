/** The variants of the sheet with the terms and conditions. */
export enum TNCConfigType {
  VIEW_APPROVAL = 0,
  NEED_APPROVAL = 1,
  NEED_APPROVAL_WITH_DISCLAIMER = 2,
}
