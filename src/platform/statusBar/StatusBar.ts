export { setStatusBarHidden, StatusBar } from 'expo-status-bar';
