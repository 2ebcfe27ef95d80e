export { openBrowserSheet as showPage } from '@/platform/browserSheet/browserSheet';
