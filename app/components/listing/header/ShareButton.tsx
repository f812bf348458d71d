import Share2 from 'lucide-react-native/icons/share-2';
import { logUserAction } from '@/app/core/analytics';
import { useAppDispatch } from '@/app/core/store';
import type { ShownListing } from '@/app/domain';
import { openGlobalModal } from '@/app/state';
import { strings } from '@/app/texts';
import { RoundButton } from './RoundButton';

interface ShareButtonProps {
  listing: ShownListing;
  isOwner?: boolean;
  hasShadow?: boolean;
  size?: number;
}

export function ShareButton({ listing, isOwner, ...buttonProps }: ShareButtonProps) {
  const dispatch = useAppDispatch();
  return (
    <RoundButton
      {...buttonProps}
      icon={Share2}
      label={strings('share')}
      onPress={() => {
        logUserAction('click_interaction', { target: 'share' });
        dispatch(openGlobalModal({ type: 'share', params: { listing, isOwner } }));
      }}
    />
  );
}
