/** A number, from which the name can be looked up again. */
export enum UpdateLogic {
  Client = 0,
  Admin = 1,
}
