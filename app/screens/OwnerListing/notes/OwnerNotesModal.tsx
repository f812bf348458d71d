import { ScrollView, StyleSheet, View } from 'react-native';
import { InlineRequestError } from '@/app/components/lists';
import type { ModalParams } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import {
  FieldLock,
  getSize,
  SingleImagePicker,
  spacing,
  TarvikButton,
  TarvikFieldTitle,
  TarvikText,
  TarvikTextArea,
} from '@/ui-kit';
import { useEditableOwnerNoteAndFiles } from './useEditableOwnerNoteAndFiles';

/** Shows the private note and files that an owner keeps for a listing. */
export function OwnerNotesModal({ listing }: ModalParams<'add-owner-notes'>) {
  const notes = useEditableOwnerNoteAndFiles(listing.id);
  return (
    <View style={styles.column}>
      <TarvikText>{strings('owner_notes_description')}</TarvikText>
      <FieldLock isLocked={notes.isSaving}>
        <TarvikTextArea
          title={strings('owner_note_content')}
          placeholder={strings('type_here')}
          numberOfLines={5}
          editable={notes.isLoaded}
          value={notes.text}
          onChangeText={notes.setText}
        />
      </FieldLock>
      <View>
        <TarvikFieldTitle title={strings('upload_image')} />
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.files}>
          <FieldLock isLocked={notes.isUploading}>
            <SingleImagePicker
              placeholder={strings('upload_image')}
              indeterminateLoading={notes.isUploading}
              imageText={strings('add_image_from_files')}
              cameraText={strings('add_image_from_camera')}
              pdfParams={{ title: strings('upload_image'), description: strings('choose_pdf_or_image') }}
              onFileChoosen={notes.addFile}
              containerStyle={styles.file}
              centerContainerStyle={styles.picture}
            />
          </FieldLock>
          {notes.files.map(({ attachment_id, url }) => (
            <SingleImagePicker
              key={attachment_id}
              imageUri={url ?? ''}
              onDeletePress={() => notes.removeFile(attachment_id)}
              containerStyle={styles.file}
              centerContainerStyle={styles.picture}
            />
          ))}
        </ScrollView>
      </View>
      <InlineRequestError request={notes.request} />
      <TarvikButton
        title={strings(notes.hadNotes ? 'update_attachment' : 'save_attachment')}
        disabled={!notes.isLoaded || !notes.text}
        loading={notes.isBusy}
        onPress={notes.save}
      />
    </View>
  );
}

const { width } = getSize(104, 104);

const styles = StyleSheet.create({
  column: { gap: 16, ...spacing.p4 },
  files: { gap: 8 },
  file: { width },
  picture: { aspectRatio: 1 },
});
