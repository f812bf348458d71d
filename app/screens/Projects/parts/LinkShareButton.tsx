import Share2 from 'lucide-react-native/icons/share-2';
import { RoundButton } from '@/app/components/listing';
import { share } from '@/app/core/helpers';
import { strings } from '@/app/texts';
import { colors } from '@/ui-kit';

export const LinkShareButton = ({ linkToShare }: { linkToShare: string }) => (
  <RoundButton
    icon={Share2}
    iconSize={26}
    iconColor={colors.PRIMARY}
    label={strings('share')}
    onPress={() => share({ title: '', url: linkToShare })}
  />
);
