export { loadFonts } from '@/platform/fonts/loadFonts';
