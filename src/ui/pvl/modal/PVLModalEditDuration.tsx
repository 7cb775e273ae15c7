import { type Ref, useImperativeHandle, useRef } from 'react';
import { formatDurationSecond } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLModalSelect, type PVLModalSelectHandle } from './PVLModalSelect';

type ModalEditDurationOptions = {
  title?: string;
  /** In seconds; 0 stands for "Disabled". */
  value?: number | null;
};

export type PVLModalEditDurationHandle = {
  displayEditDuration: (options?: ModalEditDurationOptions) => Promise<number>;
};

/** Every 5 seconds up to two minutes, then every 15 up to five. */
const durations = [
  ...Array.from({ length: 24 }, (_, step) => 5 * (step + 1)),
  ...Array.from({ length: 12 }, (_, step) => 120 + 15 * (step + 1)),
];

export function PVLModalEditDuration({ ref }: { ref?: Ref<PVLModalEditDurationHandle> }) {
  const { localText } = useTranslation('PVLModalEditDuration');
  const select = useRef<PVLModalSelectHandle>(null);
  useImperativeHandle(
    ref,
    () => ({
      displayEditDuration: async ({ title, value } = {}) => {
        const options = [
          { value: 0, label: localText.value0Label },
          ...durations.map((seconds) => ({ value: seconds, label: formatDurationSecond(seconds) })),
        ];
        // The wheel is mounted for as long as this handle is there.
        const wheel = select.current as PVLModalSelectHandle;
        return wheel.displaySelect({ title, options, value: value ?? 0 });
      },
    }),
    [localText],
  );
  return <PVLModalSelect ref={select} />;
}
