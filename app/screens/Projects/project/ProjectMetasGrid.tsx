import { appConfig } from '@/app/core/config';
import type { ProjectMeta } from '../operations';
import { TwoColumnsDetailDisplay } from '../parts/TwoColumnsDetailDisplay';

/** Names with their icons. */
export const ProjectMetasGrid = ({ data }: { data: ProjectMeta[] }) => (
  <TwoColumnsDetailDisplay
    data={data.map(({ meta_key_id, meta_key_name, icon_url_svg }) => ({
      key: String(meta_key_id),
      title: meta_key_name[appConfig.lang],
      icon_url_svg,
    }))}
  />
);
