import { StyleSheet, View } from 'react-native';
import { ListingTitle } from '@/app/components/listing';
import { strings } from '@/app/texts';
import { alignByLanguage, Dimensions, spacing, TarvikText } from '@/ui-kit';

export function ListingDescription({ content }: { content: string }) {
  return (
    <View>
      <ListingTitle>{strings('ad_detail_more_input')}</ListingTitle>
      <TarvikText type="body-2" customStyle={[styles.text, alignByLanguage(content)]}>
        {content}
      </TarvikText>
    </View>
  );
}

const styles = StyleSheet.create({
  text: { lineHeight: 20 * Dimensions.sizeRatio, ...spacing.px4 },
});
