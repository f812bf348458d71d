import { StyleSheet, View } from 'react-native';
import { ListingTitle } from '@/app/components/listing';
import { strings } from '@/app/texts';
import { Dimensions, spacing, TarvikText } from '@/ui-kit';

export function ListingDescription({ content }: { content: string }) {
  return (
    <View>
      <ListingTitle>{strings('ad_detail_more_input')}</ListingTitle>
      <TarvikText type="body-2" customStyle={styles.text}>
        {content}
      </TarvikText>
    </View>
  );
}

const styles = StyleSheet.create({
  // Aligns the text by its own language, because advertisers write in Arabic or English.
  text: { lineHeight: 20 * Dimensions.sizeRatio, ...spacing.px4, textAlign: 'auto' },
});
