export enum ToastType {
  Success = 'Success',
  Error = 'Error',
  Warning = 'Warning',
  Info = 'Info',
}

export type ToastRecord = {
  id: string;
  content: string;
  type: ToastType;
  timeToLive: number;
  /** What has failed, an operation or a control's work: the toast goes when that is tried again. */
  operation?: object;
  /** Which `useNotification()` tells it, and after how many attempts. */
  teller?: string;
  attemptCount?: number;
};
export type ToastState = { toasts: ToastRecord[] };

export enum ToastActionType {
  addToast = 'addToast',
  removeToast = 'removeToast',
  removeErrors = 'removeErrors',
}

export const addToastAction = (toast: ToastRecord) => ({ type: ToastActionType.addToast, toast }) as const;
export const removeToastAction = (id: string) => ({ type: ToastActionType.removeToast, id }) as const;
/** Those of one operation, or all. */
export const removeErrorsAction = (operation?: object) =>
  ({ type: ToastActionType.removeErrors, operation }) as const;
export type ToastAction = ReturnType<
  typeof addToastAction | typeof removeToastAction | typeof removeErrorsAction
>;

const isSame = (one: ToastRecord, other: ToastRecord) =>
  one.content === other.content && one.type === other.type;

/** Whoever told of the failure has got on since, by whatever way. */
const isOvercome = (toast: ToastRecord, { type, teller, attemptCount = 0 }: ToastRecord) =>
  type === ToastType.Success &&
  toast.type !== ToastType.Success &&
  toast.teller === teller &&
  (toast.attemptCount ?? 0) < attemptCount;

export const toastReducer = ({ toasts }: ToastState, action: ToastAction): ToastState => {
  switch (action.type) {
    case ToastActionType.addToast:
      // Said once more, a text begins its time anew instead of standing there twice.
      return {
        toasts: [
          ...toasts.filter((toast) => !isSame(toast, action.toast) && !isOvercome(toast, action.toast)),
          action.toast,
        ],
      };
    case ToastActionType.removeToast:
      return { toasts: toasts.filter(({ id }) => id !== action.id) };
    case ToastActionType.removeErrors:
      return {
        toasts: toasts.filter(
          ({ type, operation }) =>
            type === ToastType.Success || (action.operation && operation !== action.operation),
        ),
      };
  }
};
