import type { ReactNode } from 'react';
import { colors, spacing, TarvikText } from '@/ui-kit';

export function ListingTitle({ children }: { children: ReactNode }) {
  return (
    <TarvikText type="subtitle-2" fontWeight="semiBold" color={colors.GRAY_09} containerStyle={spacing.p4}>
      {children}
    </TarvikText>
  );
}
