/*
 * Shows the filter header for the club list and keeps no setting of its own: a change goes up as a
 * whole new setting and returns as a prop. The spread keeps the other filter, so switching on
 * `geolocation` during a search for 'preau' leaves `clubTextField` as it was.
 */
import { useState } from 'react';
import { getBundleConfigValue } from '@/app/config/getBundleConfigValue';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { FilterDataLists } from '@/ui/pvl/filter/filterVocabulary';
import { PVLFilterHeader } from '@/ui/pvl/filter/PVLFilterHeader';
import type { ClubFilterSetting } from './selectClubs';

type ClubSelectionFilterProps = {
  contentCount?: number;
  filterSetting: ClubFilterSetting;
  setFilterSetting: (setting: ClubFilterSetting) => void;
};

const listFilters = (): FilterDataLists<keyof ClubFilterSetting> => ({
  clubTextField: 'SearchTextField',
  ...(!getBundleConfigValue('clubSelectionHideGeolocation', false) && { geolocation: 'boolean' }),
});

export function ClubSelectionFilter({
  contentCount = 0,
  filterSetting,
  setFilterSetting,
}: ClubSelectionFilterProps) {
  const { localText } = useTranslation('ClubSelectionFilter');
  // `useState` calls `listFilters` on the first render only, so the header gets one unchanging
  // object.
  const [dataList] = useState(listFilters);
  return (
    <PVLFilterHeader
      contentCount={contentCount}
      dataList={dataList}
      itemBehaviors={{ geolocation: { icon: 'map-marker' } }}
      itemLocalText={localText}
      filterSetting={filterSetting}
      setFilterSettingValue={(key, value) => setFilterSetting({ ...filterSetting, [key]: value })}
      resetFilterSetting={() => setFilterSetting({})}
    />
  );
}
