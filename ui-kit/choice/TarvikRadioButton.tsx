import { InternalSelectable, type SelectableRowProps } from './InternalSelectable';

export function TarvikRadioButton(props: SelectableRowProps) {
  return <InternalSelectable {...props} selectableType="radio" />;
}
