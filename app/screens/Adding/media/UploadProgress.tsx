import { useAppSelector } from '@/app/core/store';
import { ProgressBar } from '@/ui-kit';

/** How far the file at this path is; redrawn for that file alone. */
export function UploadProgress({ path = '' }: { path?: string }) {
  const value = useAppSelector((state) => state.general.backgroundUploads[path]?.progress ?? 0);
  return <ProgressBar progress={{ value, maxValue: 1 }} background="gray" />;
}
