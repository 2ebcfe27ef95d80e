import { DebugChips, type DebugChoice } from './DebugChips';
import { DebugLabel } from './DebugTexts';

interface DebugSettingProps<Value> {
  label: string;
  value: Value;
  set: (value: Value) => void;
  options: readonly (Pick<DebugChoice, 'label' | 'color' | 'testID'> & { value: Value })[];
}

/** A setting under its name, with one chip for each value that it can take. */
export const DebugSetting = <Value extends string | number | boolean | null>({
  label,
  value,
  set,
  options,
}: DebugSettingProps<Value>) => (
  <>
    <DebugLabel>{label}</DebugLabel>
    <DebugChips
      choices={options.map(({ value: option, ...chip }) => ({
        ...chip,
        isChosen: option === value,
        choose: () => set(option),
      }))}
      label={label}
    />
  </>
);
