/** The sheet library's own field fails in browsers when it loses the focus, and no keyboard covers a sheet there. */
export { TextInput as SheetTextField } from 'react-native';
