import MapPin from 'lucide-react-native/icons/map-pin';
import { TarvikAutoCompleteInput, type TarvikAutoCompleteInputProps } from './TarvikAutoCompleteInput';

interface LocationAutoCompleteProps extends TarvikAutoCompleteInputProps {
  changeLocationText?: string;
}

export function LocationAutoComplete({
  changeLocationText = 'مكان آخر؟',
  ...props
}: LocationAutoCompleteProps) {
  return <TarvikAutoCompleteInput {...props} endIcon={MapPin} changeButtonText={changeLocationText} />;
}
