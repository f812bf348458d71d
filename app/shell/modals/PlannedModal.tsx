import { useAppSelector } from '@/app/core/store';
import { TarvikText } from '@/ui-kit';

export function PlannedModal() {
  const type = useAppSelector((state) => state.general.globalModalType);
  return <TarvikText textAlign="center">{type}</TarvikText>;
}
