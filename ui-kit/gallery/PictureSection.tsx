import { useState } from 'react';
import { View } from 'react-native';
import { TarvikText } from '../base';
import { Carousel } from '../carousel';
import { SingleImagePicker } from '../image-picker';
import { colors } from '../theme';
import { localized } from './localized';

const SLIDES = [colors.PRIMARY_02, colors.BLUE_02, colors.YELLOW_02, colors.RED_02];

export function PictureSection() {
  const [picture, setPicture] = useState('');
  return (
    <>
      <SingleImagePicker
        title={localized('صورة الصك', 'Deed')}
        placeholder={localized('أضف صورة', 'Add a picture')}
        imageUri={picture}
        onFileChoosen={setPicture}
        onDeletePress={() => setPicture('')}
        pdfParams={{
          title: localized('صورة الصك', 'Deed'),
          description: localized('صورة أو ملف', 'A picture or a file'),
        }}
      />
      <SingleImagePicker
        indeterminateLoading
        errorMessage={localized('الصورة مطلوبة', 'A picture is required')}
      />
      <Carousel
        data={SLIDES}
        width={300}
        height={140}
        locale={localized('ar', 'en')}
        renderItem={({ item }) => (
          <View style={{ alignItems: 'center', backgroundColor: item, flex: 1, justifyContent: 'center' }}>
            <TarvikText type="headline-4">{SLIDES.indexOf(item) + 1}</TarvikText>
          </View>
        )}
      />
    </>
  );
}
