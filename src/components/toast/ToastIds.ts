export const ToastIds = {
  toastPortal: 'toast-container',
  toastTitle: 'toast-title',
  toastText: 'toast-text',
  toastCloseButton: 'toast-close-button',
} as const;
