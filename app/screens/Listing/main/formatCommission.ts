import { formatRiyals, type ShownListing } from '@/app/domain';
import { strings } from '@/app/texts';

export function formatCommission({
  commission_type,
  commission_percentage,
  commission_amount,
}: ShownListing) {
  const name = `+ ${strings('commission')}`;
  if (commission_type === 'percentage') return `${name} (${commission_percentage ?? 0} %)`;
  if (commission_type === 'flat') return `${name} (${formatRiyals(commission_amount)})`;
  return '';
}
