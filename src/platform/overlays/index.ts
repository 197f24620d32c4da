export { drawOverPages } from "./cards";
export { showModal } from "./modal";
export { previewImages } from "./preview";
export { hideLoading, hideToast, maskPage, showLoading, showToast, type ToastIcon } from "./slot";
