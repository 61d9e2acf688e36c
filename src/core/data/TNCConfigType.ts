/** Which kind of question the terms sheet asks. */
export enum TNCConfigType {
  VIEW_APPROVAL = 0,
  NEED_APPROVAL = 1,
  NEED_APPROVAL_WITH_DISCLAIMER = 2,
}
