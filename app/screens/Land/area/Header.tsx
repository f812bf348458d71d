import Share2 from 'lucide-react-native/icons/share-2';
import type { RefObject } from 'react';
import logo from '@/app/assets/logo.png';
import { useShareScreenshot } from '@/app/components';
import { strings } from '@/app/texts';
import type { CaptureAreaHandle } from '@/platform/capture';
import { ClickableIcon, colors, Loader, TopAppBar } from '@/ui-kit';

const stamp = { image: logo, width: 56, height: 56 };
const ICON = 28;

export function Header({ captureArea }: { captureArea: RefObject<CaptureAreaHandle | null> }) {
  const { captureAndShareScreenshot, isSharing } = useShareScreenshot(captureArea, { stamp });
  return (
    <TopAppBar
      text={strings('area_calculator')}
      right={
        isSharing ? (
          <Loader width={ICON} height={ICON} size="small" />
        ) : (
          <ClickableIcon
            icon={Share2}
            size={ICON}
            color={colors.PRIMARY}
            accessibilityLabel={strings('share')}
            onPress={captureAndShareScreenshot}
          />
        )
      }
    />
  );
}
