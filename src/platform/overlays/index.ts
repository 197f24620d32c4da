export { drawOverPages } from "./cards";
export { showModal } from "./modal";
export { previewImages } from "./preview";
export {
  hideLoading,
  hideToast,
  maskPage,
  onceSlotIsFree,
  showLoading,
  shownToast,
  showToast,
  type ToastIcon,
} from "./slot";
