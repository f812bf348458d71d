import { type SelectableProps, TarvikBaseSelectable } from './TarvikBaseSelectable';

export function InternalRadioButton(props: SelectableProps) {
  return (
    <TarvikBaseSelectable
      {...props}
      role="radio"
      showCheckIcon={false}
      normalStyle={{ borderRadius: 10 }}
      selectedStyle={{ height: 10, margin: 10, width: 10 }}
    />
  );
}
