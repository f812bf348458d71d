import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { addAttachment, deleteAttachment, fetchAttachments, updateAttachment } from '@/app/api/listing';
import { useSubmit } from '@/app/components';
import { toRequestState } from '@/app/components/lists';
import { asList } from '@/app/core/helpers';
import { useUnsavedInput } from '@/app/core/navigation';
import { useUploadFile } from '@/app/core/upload';
import { useOwnKey } from '@/app/state';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';

type Attachment = Pick<
  NonNullable<Awaited<ReturnType<typeof addAttachment>>>,
  'attachment_id' | 'attachment_name' | 'content' | 'url'
>;

const isNote = ({ attachment_name }: Attachment) => attachment_name === 'text';

/** The private note and files of a listing. Nothing is to be typed before the stored note is there. */
export function useOwnerNotes(listing_id: number) {
  const queryClient = useQueryClient();
  const queryKey = useOwnKey(['fetchAttachments', listing_id]);
  const query = useQuery({
    queryKey,
    queryFn: async (): Promise<Attachment[]> => asList(await fetchAttachments({ listing_id })),
    // Old text would be taken for the stored one.
    gcTime: 0,
  });
  const attachments = query.data ?? [];
  const note = attachments.find(isNote);
  const [typed, setTyped] = useState<string>();
  useUnsavedInput(typed);
  const text = typed ?? note?.content ?? '';

  const hadSome = useRef(false);
  hadSome.current ||= attachments.length > 0;

  // Whoever has closed the notes loads them anew: part of them would pass for the whole.
  const change = (next: (known: Attachment[]) => Attachment[]) =>
    queryClient.setQueryData<Attachment[]>(queryKey, (known) => known && next(known));

  async function add(attachment_name: 'text' | 'image', content: string) {
    const added = await addAttachment({ listing_id, attachment_name, content }).catch((error) => {
      // The note may be stored although the answer was lost.
      query.refetch();
      throw error;
    });
    // Notes that were opened anew meanwhile may have loaded it already.
    change((known) => [...known.filter((one) => one.attachment_id !== added.attachment_id), added]);
    toast({ body: strings('save_success') });
  }

  const save = useSubmit(['saveAttachment', listing_id], async () => {
    const stored = note ?? (await query.refetch({ throwOnError: true })).data?.find(isNote);
    if (!stored) {
      await add('text', text);
      return setTyped(undefined);
    }
    const { attachment_id } = stored;
    const attachment = { attachment_name: 'text', content: text, listing_id } as const;
    await updateAttachment({ attachment_id, attachment });
    change((known) =>
      known.map((one) => (one.attachment_id === attachment_id ? { ...one, content: text } : one)),
    );
    setTyped(undefined);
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
    change((known) => known.filter((one) => one.attachment_id !== attachment_id));
  });

  return {
    request: toRequestState(query, 'notes_not_loaded'),
    isLoaded: Boolean(query.data),
    text,
    setText: setTyped,
    files: attachments.filter((one) => !isNote(one) || one.url),
    hadSome: hadSome.current,
    save: save.submit,
    addFile: addFile.submit,
    removeFile: remove.submit,
    isSaving: save.isSending,
    isUploading: addFile.isPending,
    isBusy: save.isPending || addFile.isPending || remove.isPending,
  };
}
