/*
 * Fills in the translated texts for BlogHomeWidget; a null or undefined title gives way to the
 * default, an empty one stays.
 */
import { BlogHomeWidget } from '@/features/shared/blog/BlogHomeWidget';
import { useTranslation } from '@/localization/LocalizationProvider';

export function BlogWidget({ title }: { title?: string | null }) {
  const { localText } = useTranslation('BlogWidget');
  return <BlogHomeWidget title={title ?? localText.title} showAll={localText.showAll} />;
}
