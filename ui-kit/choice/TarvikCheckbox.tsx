import { InternalSelectable, type SelectableRowProps } from './InternalSelectable';

export function TarvikCheckbox(props: SelectableRowProps) {
  return <InternalSelectable {...props} selectableType="checkbox" />;
}
