import { StyleSheet, View } from 'react-native';
import { BackButton, CollapsingHeaderBar, type HeaderScroll, headerSizes } from '@/app/components/listing';
import { TarvikText } from '@/ui-kit';
import { LinkShareButton } from './LinkShareButton';

interface MediaHeaderProps extends HeaderScroll {
  title: string;
  linkToShare: string;
}

/** Header on top of a screen that starts with pictures. */
export const MediaHeader = ({ title, linkToShare, ...motion }: MediaHeaderProps) => (
  <>
    <CollapsingHeaderBar {...motion} style={styles.besideButtons}>
      <TarvikText type="subtitle-3" numberOfLines={1} isHeading containerStyle={styles.title}>
        {title}
      </TarvikText>
    </CollapsingHeaderBar>
    <BackButton />
    <View style={styles.share}>
      <LinkShareButton linkToShare={linkToShare} />
    </View>
  </>
);

const styles = StyleSheet.create({
  besideButtons: { paddingStart: 70, paddingEnd: 70 },
  title: { flex: 1 },
  share: { position: 'absolute', top: headerSizes.buttonTop, end: 15, zIndex: 4 },
});
