import { appConfig, deviceInfo } from '@/app/core/config';
import { colors, TarvikText } from '@/ui-kit';

export function AppVersionText() {
  return (
    <TarvikText type="body-3" color={colors.GRAY_05} textAlign="center">
      {`v ${deviceInfo.version} ${appConfig.env === 'development' ? 'Development' : ''}`}
    </TarvikText>
  );
}
