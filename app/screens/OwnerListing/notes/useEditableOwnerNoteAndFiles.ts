import { useRef, useState } from 'react';
import { addAttachment, deleteAttachment, fetchAttachments, updateAttachment } from '@/app/api/listing';
import { useSubmit } from '@/app/components';
import { toRequestState } from '@/app/components/lists';
import { asList } from '@/app/core/helpers';
import { useMarkUnsavedInput } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { useUploadFile } from '@/app/core/upload';
import { useSignedInQuery } from '@/app/state';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';

const isNote = ({ attachment_name }: { attachment_name: string | null }) => attachment_name === 'text';

/**
 * Loads and saves an owner's private note and files for a listing. Allow input only if `isLoaded` is true.
 */
export function useEditableOwnerNoteAndFiles(listing_id: number) {
  const queryKey = ['fetchAttachments', listing_id];
  const query = useSignedInQuery({
    queryKey,
    queryFn: async () => asList(await fetchAttachments({ listing_id })),
    // Deletes the cached notes on unmount. Otherwise the next visit could first show an outdated note, and
    // the user would take that text for the current note.
    gcTime: 0,
  });
  // Runs after errors too, because a change may have succeeded although its response was lost.
  async function reload() {
    // The response to an earlier request would show the old notes again.
    await queryClient.cancelQueries({ queryKey });
    await queryClient.invalidateQueries({ queryKey });
  }
  // Shows a change before the reload, which may be slow or fail.
  const updateLoaded = (update: (loaded: typeof attachments) => typeof attachments) =>
    queryClient.setQueriesData<typeof attachments>({ queryKey }, (loaded) => loaded && update(loaded));

  const attachments = query.data ?? [];
  const note = attachments.find(isNote);
  const [savedText = note?.content ?? '', setSavedText] = useState<string>();
  const [text = savedText, setText] = useState<string>();
  useMarkUnsavedInput(text !== savedText && text);

  const hadNotes = useRef(false);
  hadNotes.current ||= attachments.length > 0;

  const save = useSubmit(['saveAttachment', listing_id], async () => {
    const stored = note ?? asList(await fetchAttachments({ listing_id })).find(isNote);
    const attachment = { attachment_name: 'text', content: text, listing_id } as const;
    const saving = stored
      ? updateAttachment({ attachment_id: stored.attachment_id, attachment })
      : addAttachment(attachment);
    const showNote = (saved: Awaited<typeof saving>) =>
      updateLoaded((loaded) => [
        { url: null, ...stored, ...saved },
        ...loaded.filter(({ attachment_id }) => attachment_id !== saved.attachment_id),
      ]);
    await saving.then(showNote).finally(reload);
    // The text is saved even if the reload has failed.
    setSavedText(text);
    toast({ body: strings('save_success') });
  });

  const { upload } = useUploadFile();
  const addFile = useSubmit(['addAttachment', listing_id], async (path: string) => {
    const content = await upload({ path, folder: 'tarvik_attachments_bucket' }).catch(() => {
      toast({ type: 'error', body: strings('error_something_wrong') });
    });
    if (!content) return;
    await addAttachment({ attachment_name: 'image', content, listing_id }).finally(reload);
    toast({ body: strings('save_success') });
  });

  const remove = useSubmit(['deleteAttachment', listing_id], async (attachment_id: string) => {
    const hideFile = () =>
      updateLoaded((loaded) => loaded.filter((item) => item.attachment_id !== attachment_id));
    await deleteAttachment({ attachment_id }).then(hideFile).finally(reload);
  });

  return {
    request: toRequestState(query, 'notes_not_loaded'),
    // While a note from an earlier visit is being saved, `query` still returns the old note. Changing that would
    // overwrite the new one.
    isLoaded: Boolean(query.data) && save.isPending === save.isSending,
    text,
    setText,
    files: attachments.filter((item) => !isNote(item) || item.url),
    hadNotes: hadNotes.current,
    save: save.submit,
    addFile: addFile.submit,
    removeFile: remove.submit,
    isSaving: save.isSending,
    isUploading: addFile.isPending,
    isBusy: save.isPending || addFile.isPending || remove.isPending,
  };
}
