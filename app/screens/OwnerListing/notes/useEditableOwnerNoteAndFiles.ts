import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { addAttachment, deleteAttachment, fetchAttachments, updateAttachment } from '@/app/api/listing';
import { useSubmit } from '@/app/components';
import { toRequestState } from '@/app/components/lists';
import { asList } from '@/app/core/helpers';
import { useMarkUnsavedInput } from '@/app/core/navigation';
import { useUploadFile } from '@/app/core/upload';
import { useUserQueryKey } from '@/app/state';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';

type Attachment = Pick<
  NonNullable<Awaited<ReturnType<typeof addAttachment>>>,
  'attachment_id' | 'attachment_name' | 'content' | 'url'
>;

const isNote = ({ attachment_name }: Attachment) => attachment_name === 'text';

/**
 * Loads and saves an owner's private note and files for a listing. Allow input only if `isLoaded` is true.
 */
export function useEditableOwnerNoteAndFiles(listing_id: number) {
  const queryClient = useQueryClient();
  const queryKey = useUserQueryKey(['fetchAttachments', listing_id]);
  const query = useQuery({
    queryKey,
    queryFn: async (): Promise<Attachment[]> => asList(await fetchAttachments({ listing_id })),
    // Deletes the cached notes on unmount. Otherwise the next visit could first show an outdated note, and
    // the user would take that text for the current note.
    gcTime: 0,
  });
  const attachments = query.data ?? [];
  const note = attachments.find(isNote);
  const [editedText, setEditedText] = useState<string>();
  useMarkUnsavedInput(editedText);
  const text = editedText ?? note?.content ?? '';

  const hadNotes = useRef(false);
  hadNotes.current ||= attachments.length > 0;

  // Updates the cached notes. Does nothing until the notes have loaded: a list with only the new note would
  // look complete.
  const updateNotes = (getUpdated: (current: Attachment[]) => Attachment[]) =>
    queryClient.setQueryData<Attachment[]>(queryKey, (current) => current && getUpdated(current));

  async function add(attachment_name: 'text' | 'image', content: string) {
    const added = await addAttachment({ listing_id, attachment_name, content }).catch((error) => {
      // Reloads the notes, because the server may have saved the note although the response was lost.
      query.refetch();
      throw error;
    });
    // Replaces a note with the same id. If the user has reopened the notes meanwhile, the list may already
    // contain the new note.
    updateNotes((current) => [
      ...current.filter((item) => item.attachment_id !== added.attachment_id),
      added,
    ]);
    toast({ body: strings('save_success') });
  }

  const save = useSubmit(['saveAttachment', listing_id], async () => {
    const stored = note ?? (await query.refetch({ throwOnError: true })).data?.find(isNote);
    if (!stored) {
      await add('text', text);
      return setEditedText(undefined);
    }
    const { attachment_id } = stored;
    const attachment = { attachment_name: 'text', content: text, listing_id } as const;
    await updateAttachment({ attachment_id, attachment });
    updateNotes((current) =>
      current.map((item) => (item.attachment_id === attachment_id ? { ...item, content: text } : item)),
    );
    setEditedText(undefined);
    toast({ body: strings('save_success') });
  });

  const { upload } = useUploadFile();
  const addFile = useSubmit(['addAttachment', listing_id], async (path: string) => {
    const fileName = await upload({ path, folder: 'tarvik_attachments_bucket' }).catch(() => {
      toast({ type: 'error', body: strings('error_something_wrong') });
    });
    if (fileName) await add('image', fileName);
  });

  const remove = useSubmit(['deleteAttachment', listing_id], async (attachment_id: string) => {
    await deleteAttachment({ attachment_id });
    updateNotes((current) => current.filter((item) => item.attachment_id !== attachment_id));
  });

  return {
    request: toRequestState(query, 'notes_not_loaded'),
    isLoaded: Boolean(query.data),
    text,
    setText: setEditedText,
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
