import { CustomComponentList } from '@/features/template/CustomComponentList';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import { HomeFrame } from './HomeFrame';

/** The home as the club has laid it out. */
export function HomeCustomScreen() {
  const { customHomeTemplate } = useContextCustomView();
  return (
    <HomeFrame>
      <CustomComponentList components={customHomeTemplate.components} />
    </HomeFrame>
  );
}
