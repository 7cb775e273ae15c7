/*
 * Offers two dialogs, one for a date and one for a duration. The date dialog keeps the chosen date
 * as text, converts it to Date objects for the wheels and back, and resolves with the text, or
 * with null when removal is offered and pressed. The duration dialog has no sheet of its own: it
 * builds a fixed list of options and hands them to PVLModalSelect, whose promise it returns.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { formatDurationSecond } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { pvlWheelKit } from '@/ui/pvl/inputs/PVLWheelPicker';
import { usePromiseDialog } from '@/ui/shared/modal/promiseDialog';
import { DateWheel, type DateWheelProps } from '@/ui/shared/wheel/DateWheel';
import { type DateMode, keepWithin } from '@/ui/shared/wheel/dateParts';
import { PVLModalFrame } from './PVLModalFrame';
import { PVLModalSelect, type PVLModalSelectHandle } from './PVLModalSelect';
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
  // Needed just for the sheet's accessible name when no title is given.
  const { localText } = useTranslation('General');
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
  // The initializer is a function, so the present moment is read once at mounting and not again
  // with each render.
  const [date, setDate] = useState(() => startingDate(value, minimum, maximum));
  // Blocks confirm while the wheels turn. Cancel and remove stay enabled, because neither depends
  // on the date in state.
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
                // Null is an answer here, not a cancellation: the promise resolves, and the caller
                // can tell removing the date from leaving it alone.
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
  // Both bounds are optional. A value before minimum or after maximum is moved into the range, so
  // that confirming at once gives a permitted date.
  const shown = keepWithin(given, {
    minimum: minimum ? new Date(minimum) : undefined,
    maximum: maximum ? new Date(maximum) : undefined,
  });
  // The comparison is by object identity: getting the same Date back means nothing was moved. The
  // caller's text then returns untouched, keeping its own offset, where a conversion would turn
  // 10:00+02:00 into 08:00Z. Dates picked on the wheels do go through toISOString and come back in
  // UTC.
  return value && shown === given ? value : shown.toISOString();
}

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

/**
 * The list begins with 0 for the disabled state, then runs 5, 10 and so on to 120, followed by
 * 135, 150 and on to 300. A stored value between two steps opens on the nearest one, so 7 shows as
 * 5, and confirming returns 5.
 */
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
        // A missing or null value opens on the disabled entry. Cancelling is passed on to the
        // caller through the returned promise.
        return wheel.displaySelect({ title, options, value: value ?? 0 });
      },
    }),
    [localText],
  );
  return <PVLModalSelect ref={select} />;
}

type PVLWheelDatePickerProps = Pick<DateWheelProps, 'onDateChange' | 'onMoving'> & {
  /** Dates are ISO 8601 texts. Without one the wheels start on the present moment. */
  value?: string | null;
  minimum?: string;
  maximum?: string;
  mode?: DateMode;
};

/**
 * Undefined, null and empty text all give undefined, which leaves a bound open and lets the value
 * fall back to the present.
 */
const dateOf = (text?: string | null) => (text ? new Date(text) : undefined);

/**
 * Turns the text props into Date objects for DateWheel. The remaining props are spread after the
 * shared kit and so win over it where names coincide.
 */
const PVLWheelDatePicker = ({ value, minimum, maximum, ...wheel }: PVLWheelDatePickerProps) => (
  <DateWheel
    {...pvlWheelKit}
    {...wheel}
    value={dateOf(value) ?? new Date()}
    minimum={dateOf(minimum)}
    maximum={dateOf(maximum)}
  />
);
