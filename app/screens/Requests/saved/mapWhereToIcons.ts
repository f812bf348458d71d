import AirVent from 'lucide-react-native/icons/air-vent';
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import Car from 'lucide-react-native/icons/car';
import Users from 'lucide-react-native/icons/users';
import { appConfig } from '@/app/core/config';
import {
  type Condition,
  type DetailIcon,
  mapFieldsToSvgs,
  numberWithCommas,
  type SearchField,
  type WhereInput,
} from '@/app/domain';
import { strings } from '@/app/texts';

export interface SearchCriterionChip {
  key: string;
  /** Name of the field, used as the icon's accessibility label. */
  name?: string;
  value?: string;
  Icon?: DetailIcon;
}

const { livings, fl, age, beds, wc, area } = mapFieldsToSvgs;
const choiceIcons: Record<string, DetailIcon | undefined> = {
  rent_period: CalendarDays,
  family: Users,
  livings,
  fl,
  age,
  beds,
  wc,
};
const switchIcons: Record<string, DetailIcon | undefined> = { car_entrance: Car, ac: AirVent };

function getChoiceText(field: SearchField, condition: Condition) {
  if (!('choices' in field)) return undefined;
  const chosen = field.choices[appConfig.lang].find(({ query: { op, value } }) => condition[op] === value);
  return chosen?.value;
}

function formatArea({ gte, lte }: Condition) {
  const unit = strings('meter');
  if (gte && lte) return `${numberWithCommas(gte)} / ${numberWithCommas(lte)} ${unit}`;
  if (gte) return `${numberWithCommas(gte)}+ ${unit}`;
  return lte ? `${numberWithCommas(lte)} ${unit}` : '';
}

function buildChip(field: SearchField, condition: Condition): SearchCriterionChip {
  const { key } = field;
  const name = field.name?.[appConfig.lang];
  if (key === 'area') return { key, name, value: formatArea(condition), Icon: area };
  if (switchIcons[key]) {
    const labels = 'values' in field ? field.values?.[appConfig.lang] : undefined;
    return { key, name, value: labels?.[Number(condition.eq)], Icon: switchIcons[key] };
  }
  const choice = getChoiceText(field, condition);
  if (choiceIcons[key]) return { key, name, value: choice, Icon: choiceIcons[key] };
  return { key, value: [name, choice].filter(Boolean).join(' ') };
}

/**
 * Returns a chip for each criterion of a request. Chips with an icon come before chips without an icon.
 * Within both groups, the order is the reverse of `fields`.
 */
export function mapWhereToIcons(where: WhereInput, fields: readonly SearchField[]): SearchCriterionChip[] {
  const conditions = where as Record<string, Condition | null | undefined>;
  const chips = fields.flatMap((field) => {
    const condition = conditions[field.key];
    return condition ? [buildChip(field, condition)] : [];
  });
  chips.reverse();
  return [...chips.filter(({ Icon }) => Icon), ...chips.filter(({ Icon }) => !Icon)];
}
