/** Hands a place to the device's map application. */
export { openUrl as openMapApp } from '@/platform/links/links';
