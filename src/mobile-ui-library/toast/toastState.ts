export enum ToastType {
  Success = 'Success',
  Error = 'Error',
  Warning = 'Warning',
  Info = 'Info',
}

export type ToastRecord = { id: string; content: string; type: ToastType; timeToLive: number };
export type ToastState = { toasts: ToastRecord[] };

export enum ToastActionType {
  addToast = 'addToast',
  removeToast = 'removeToast',
}

export const addToastAction = (toast: ToastRecord) => ({ type: ToastActionType.addToast, toast }) as const;
export const removeToastAction = (id: string) => ({ type: ToastActionType.removeToast, id }) as const;
export type ToastAction = ReturnType<typeof addToastAction> | ReturnType<typeof removeToastAction>;

export const toastReducer = (state: ToastState, action: ToastAction): ToastState =>
  action.type === ToastActionType.addToast
    ? { toasts: [...state.toasts, action.toast] }
    : { toasts: state.toasts.filter(({ id }) => id !== action.id) };
