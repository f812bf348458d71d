import MapPin from 'lucide-react-native/icons/map-pin';
import type { FieldProps } from '../fields';
import { PlaceFieldRow } from './PlaceFieldRow';

interface LocationChoiceInputProps extends Omit<FieldProps, 'icon'> {
  value?: string;
  onPress?: () => void;
  changeLocationText?: string;
}

export function LocationChoiceInput({
  changeLocationText = 'مكان آخر؟',
  ...props
}: LocationChoiceInputProps) {
  return <PlaceFieldRow {...props} startIcon={MapPin} changeText={changeLocationText} />;
}
