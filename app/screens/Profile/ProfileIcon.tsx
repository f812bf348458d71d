import { TarvikImage } from '@/app/components';
import { appConfig } from '@/app/core/config';
import { getSize } from '@/ui-kit';

interface ProfileIconProps {
  iconName: string;
  width?: number;
  height?: number;
}

export function ProfileIcon({ iconName, width, height }: ProfileIconProps) {
  return (
    <TarvikImage
      source={{ uri: `${appConfig.s3Icons}/${iconName}.png` }}
      style={width && height ? getSize(width, height) : { width: 17, height: 17 }}
      accessible={false}
    />
  );
}
