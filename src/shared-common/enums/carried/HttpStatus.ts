/** A number, from which the name can be looked up again. */
export enum HttpStatus {
  NotFound = 404,
}
