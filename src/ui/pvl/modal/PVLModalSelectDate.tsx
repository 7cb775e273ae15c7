import { type Ref, useImperativeHandle, useState } from 'react';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLWheelDatePicker } from '@/ui/pvl/dates/PVLWheelDatePicker';
import { usePromiseDialog } from '@/ui/shared/modal/promiseDialog';
import { type DateMode, keepWithin } from '@/ui/shared/wheel/dateParts';
import { PVLModalFrame } from './PVLModalFrame';
import { PVLModalSheet } from './PVLModalSheet';

/** Dates are ISO 8601 texts. */
type ModalSelectDateOptions = {
  title?: string;
  /** Without one the wheels start on the present moment. */
  value?: string | null;
  mode?: DateMode;
  minimum?: string;
  maximum?: string;
  /** Offers to remove the date, which resolves with null. */
  enableNull?: boolean;
};

export type PVLModalSelectDateHandle = {
  displaySelectDate: (options?: ModalSelectDateOptions) => Promise<string | null>;
};

export function PVLModalSelectDate({ ref }: { ref?: Ref<PVLModalSelectDateHandle> }) {
  const { options, call, open, answer, decline, container } = usePromiseDialog<
    ModalSelectDateOptions,
    string | null
  >();
  useImperativeHandle(ref, () => ({ displaySelectDate: open }), [open]);
  const { localText } = useTranslation('ScreenReader');
  return (
    <PVLModalSheet {...container} aria-label={options.title || localText.date}>
      <SelectDateContent key={call} {...options} onConfirm={answer} onCancel={decline} />
    </PVLModalSheet>
  );
}

type SelectDateContentProps = ModalSelectDateOptions & {
  onConfirm: (date: string | null) => void;
  onCancel: () => void;
};

function SelectDateContent({
  title,
  value,
  mode,
  minimum,
  maximum,
  enableNull = false,
  onConfirm,
  onCancel,
}: SelectDateContentProps) {
  const { localText } = useTranslation('PVLModalSelectDate');
  const [date, setDate] = useState(() => startingDate(value, minimum, maximum));
  const [isMoving, setIsMoving] = useState(false);
  return (
    <PVLModalFrame
      title={title}
      buttons={[
        { tag: 't', title: localText.cancelLabel, onPress: onCancel },
        ...(enableNull
          ? [
              {
                tag: 'p',
                themeShade: 'md',
                title: localText.removeLabel,
                onPress: () => onConfirm(null),
              } as const,
            ]
          : []),
        {
          tag: 'p',
          title: localText.confirmLabel,
          disabled: isMoving,
          onPress: () => onConfirm(date),
        },
      ]}
    >
      <PVLWheelDatePicker
        value={date}
        mode={mode}
        minimum={minimum}
        maximum={maximum}
        onDateChange={(chosen) => setDate(chosen.toISOString())}
        onMoving={setIsMoving}
      />
    </PVLModalFrame>
  );
}

/** The given text itself, unless the wheels can't show it. */
function startingDate(value?: string | null, minimum?: string, maximum?: string): string {
  const given = value ? new Date(value) : new Date();
  const shown = keepWithin(given, {
    minimum: minimum ? new Date(minimum) : undefined,
    maximum: maximum ? new Date(maximum) : undefined,
  });
  return value && shown === given ? value : shown.toISOString();
}
