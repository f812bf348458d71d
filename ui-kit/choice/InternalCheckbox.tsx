import { type SelectableProps, TarvikBaseSelectable } from './TarvikBaseSelectable';

export function InternalCheckbox(props: SelectableProps) {
  return (
    <TarvikBaseSelectable
      {...props}
      role="checkbox"
      normalStyle={{ borderRadius: 5 }}
      selectedStyle={{ height: 20, margin: 5, width: 20 }}
    />
  );
}
