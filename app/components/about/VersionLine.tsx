import { appConfig, deviceInfo } from '@/app/core/config';
import { colors, TarvikText } from '@/ui-kit';

export function VersionLine({ color = colors.GRAY_04 }: { color?: string }) {
  return (
    <TarvikText type="body-3" color={color} textAlign="center">
      {`v ${deviceInfo.version} ${appConfig.env === 'development' ? 'Development' : ''}`}
    </TarvikText>
  );
}
