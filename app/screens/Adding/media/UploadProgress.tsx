import { useAppSelector } from '@/app/core/store';
import { ProgressBar } from '@/ui-kit';

/** Shows the upload progress of one file. Re-renders only when the progress of this file changes. */
export function UploadProgress({ path = '' }: { path?: string }) {
  const value = useAppSelector((state) => state.general.backgroundUploads[path]?.progress ?? 0);
  return <ProgressBar progress={{ value, maxValue: 1 }} background="gray" />;
}
