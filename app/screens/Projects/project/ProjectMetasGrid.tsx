import { appConfig } from '@/app/core/config';
import type { ProjectMeta } from '../operations';
import { TwoColumnsDetailDisplay } from '../parts/TwoColumnsDetailDisplay';

/** Shows features or services of a project in two columns, each with an icon. */
export const ProjectMetasGrid = ({ data }: { data: ProjectMeta[] }) => (
  <TwoColumnsDetailDisplay
    data={data.map(({ meta_key_id, meta_key_name, icon_url_svg }) => ({
      key: String(meta_key_id),
      title: meta_key_name[appConfig.lang],
      icon_url_svg,
    }))}
  />
);
