/** What the fields within a block have in common. */
export const getFieldProps = (name: string, label: string) => ({
  name,
  label,
  placeholder: label,
  accessibilityLabel: label,
  hasOutline: false,
});
