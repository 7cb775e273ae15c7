/*
 * Runs the filter bar against a small stand-alone owner of its setting, and checks which values it
 * sends and when. `renderBar` returns spies for the two callbacks and a way to swap the lists
 * while the bar is on screen. Values that the bar sends are stored and passed back to it, so a
 * test sees the whole round trip and not just the first call.
 */
import { renderInApp } from '@test/renderInApp';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { ModalProvider } from '@/ui/pvl/modal/ModalProvider';
import type { FilterBehavior, FilterDataLists, FilterSetting, FilterValue } from './FilterBehavior';
import { PVLFilterHeader } from './PVLFilterHeader';

const coaches = [
  { id: 'ana', name: 'Ana' },
  { id: 'leo', name: 'Leo' },
];
/**
 * Ids equal names here, so the tables below can list the same words for what is pressed and what
 * is sent.
 */
const sections = ['Yoga', 'Boxing', 'Dance', 'Cycling'].map((name) => ({ id: name, name }));
const titles = { name: 'Name', coach: 'Coach', club: 'Club', bookable: 'Bookable' };

type Options = {
  dataList: FilterDataLists;
  behaviors?: { [key: string]: FilterBehavior };
  setting?: FilterSetting;
  contentCount?: number;
};

/** The bar above a list whose filters a provider keeps, as a screen has it. */
function renderBar({ dataList, behaviors, setting = {}, contentCount = 2 }: Options) {
  const setValue = vi.fn();
  const reset = vi.fn();
  // `replaceLists` does nothing until `List` has rendered and put its state setter there; tests
  // call it after `renderBar` returns.
  const bar = { reset, setValue, replaceLists: (_: FilterDataLists) => {} };
  function List() {
    const [filterSetting, setFilterSetting] = useState(setting);
    const [lists, setLists] = useState(dataList);
    bar.replaceLists = setLists;
    return (
      <ModalProvider>
        <PVLFilterHeader
          contentCount={contentCount}
          dataList={lists}
          itemBehaviors={behaviors}
          itemLocalText={titles}
          filterSetting={filterSetting}
          setFilterSettingValue={(key: string, value: FilterValue) => {
            // The spy gets the value as sent, while the state drops falsy ones: `false` and an
            // empty text become undefined, so the filter no longer sets a condition. An empty
            // array is truthy and stays `[]`.
            setValue(key, value);
            setFilterSetting((before) => ({ ...before, [key]: value || undefined }));
          }}
          resetFilterSetting={() => {
            reset();
            setFilterSetting({});
          }}
        />
      </ModalProvider>
    );
  }
  renderInApp(<List />);
  return bar;
}

const chip = (name: string) => screen.findByRole('button', { name });
const option = (name: string) => screen.findByRole('checkbox', { name });
const searchField = () => screen.findByRole<HTMLInputElement>('textbox', { name: 'Search' });

/** Types faster than any pause that counts, on a busy machine too. */
function typeFast(field: HTMLInputElement, letters: string) {
  // These events are synchronous and each one reads the field's value anew, so "yoga" is built up
  // letter by letter well within one pause.
  for (const letter of letters)
    fireEvent.change(field, { target: { value: field.value + letter } });
}

test('a search is sent once the member pauses, and Reset empties the field', async () => {
  const { setValue, reset } = renderBar({ dataList: { name: 'SearchTextField' } });
  const field = await searchField();
  typeFast(field, 'yoga');
  expect(setValue).not.toHaveBeenCalled();
  // Nothing has been sent yet, so no filter is active and the bar offers no reset.
  expect(screen.queryByText('Reset')).toBeNull();

  // The count appears once the search has come back as an active filter; by then the four letters
  // must have led to a single call.
  await screen.findByText('2 results');
  expect(setValue.mock.calls).toEqual([['name', 'yoga']]);

  // Letters that have not been sent yet must not come back after the reset.
  typeFast(field, ' fl');
  // A synchronous click gets in before the 500 ms pause after the last letter is over, so the
  // timer is still pending at the reset.
  fireEvent.click(screen.getByText('Reset'));
  expect(reset).toHaveBeenCalledOnce();
  expect(field.value).toBe('');
  // 600 ms outlasts the pause of 500 ms: a timer that the reset had left running would have sent
  // its text by now.
  await new Promise((resolve) => setTimeout(resolve, 600));
  expect(setValue).toHaveBeenCalledOnce();
});

test('a search that comes back does not undo what has been typed since', async () => {
  const dataList = { name: 'SearchTextField' } as const;
  const { setValue } = renderBar({ dataList, setting: { name: 'yo' } });
  const field = await searchField();
  expect(field.value).toBe('yo');
  await userEvent.type(field, 'g');
  await waitFor(() => expect(setValue).toHaveBeenCalledOnce());
  // "yog" has just been sent and returns as the setting while "a" is typed. The field must end as
  // "yoga", and the next pause must send that longer text.
  await userEvent.type(field, 'a');
  expect(field.value).toBe('yoga');
  await waitFor(() => expect(setValue).toHaveBeenLastCalledWith('name', 'yoga'));
});

test('an on/off filter is turned by its chip, and none or one result is written alike', async () => {
  const { setValue } = renderBar({ dataList: { bookable: 'boolean' }, contentCount: 0 });
  await userEvent.click(await option('Bookable'));
  await screen.findByText('0 result');
  await userEvent.click(await option('Bookable'));
  // The second press stored undefined, so no filter is active and the count goes away with it.
  expect(screen.queryByText('0 result')).toBeNull();
  expect(setValue.mock.calls).toEqual([
    ['bookable', true],
    ['bookable', false],
  ]);
});

// At a limit of 1 a new choice takes the place of the old one, and pressing the ticked one leaves
// none. At a higher limit that is full, a further press is ignored; `sent: undefined` stands for
// no call at all. Without a limit the choice is added at the end.
test.each([
  { limit: 1, chosen: ['Yoga'], press: 'Boxing', sent: ['Boxing'] },
  { limit: 1, chosen: ['Yoga'], press: 'Yoga', sent: [] },
  { limit: 3, chosen: ['Yoga', 'Boxing', 'Dance'], press: 'Cycling', sent: undefined },
  { limit: undefined, chosen: ['Yoga'], press: 'Dance', sent: ['Yoga', 'Dance'] },
])(
  'choices in the bar keep to their limit of $limit: $chosen, then $press',
  async ({ limit, chosen, press, sent }) => {
    const { setValue } = renderBar({
      dataList: { section: sections },
      behaviors: { section: { renderInline: true, limit } },
      setting: { section: chosen },
    });
    expect((await option('Yoga')).ariaChecked).toBe('true');
    await userEvent.click(await option(press));
    expect(setValue.mock.calls).toEqual(sent ? [['section', sent]] : []);
  },
);

test('choices are ticked in a sheet, whose Reset brings the default back', async () => {
  const { setValue } = renderBar({
    dataList: { coach: coaches, club: [{ id: 'north', name: 'North' }] },
    behaviors: {
      club: { defaultValue: ['main'], isActive: (value) => String(value) !== 'main' },
    },
    setting: { club: ['main'] },
  });
  await userEvent.click(await chip('Coach'));
  await userEvent.click(await screen.findByText('Leo'));
  await userEvent.click(await screen.findByText('Apply'));
  await waitFor(() => expect(setValue).toHaveBeenLastCalledWith('coach', ['leo']));

  await userEvent.click(await chip('Coach'));
  await userEvent.click(await screen.findByRole('button', { name: 'Reset' }));
  // Without a default, a reset sends an empty list.
  await waitFor(() => expect(setValue).toHaveBeenLastCalledWith('coach', []));

  await userEvent.click(await chip('Club'));
  await userEvent.click(await screen.findByRole('button', { name: 'Reset' }));
  await waitFor(() => expect(setValue).toHaveBeenLastCalledWith('club', ['main']));
});

test('choices that arrive while the sheet is open leave its ticks alone', async () => {
  const { replaceLists, setValue } = renderBar({ dataList: { coach: coaches } });
  await userEvent.click(await chip('Coach'));
  await userEvent.click(await screen.findByText('Leo'));
  // Arrives between two ticks: Leo was ticked in the old list and Zoe exists just in the new one,
  // so the answer holds both only if the open sheet takes the new choices and keeps its ticks.
  replaceLists({ coach: [...coaches, { id: 'zoe', name: 'Zoe' }] });
  await userEvent.click(await screen.findByText('Zoe'));
  await userEvent.click(screen.getByText('Apply'));
  // Comparing the full list of calls also shows that ticking alone sends nothing before Apply.
  await waitFor(() => expect(setValue.mock.calls).toEqual([['coach', ['leo', 'zoe']]]));
});

test('only choices that are new open the sheet again, and the last opening decides', async () => {
  // Keeps a promise for each opening, so the test decides when and in which order the dialogs are
  // answered.
  const answers: PromiseWithResolvers<string[]>[] = [];
  const displayCustomModal = vi.fn(() => {
    answers.push(Promise.withResolvers());
    return answers.at(-1)?.promise as Promise<string[]>;
  });
  const { replaceLists, setValue } = renderBar({
    dataList: { coach: [] },
    behaviors: { coach: { displayCustomModal, limit: 2 } },
  });
  await userEvent.click(await chip('Coach'));
  replaceLists({ coach: coaches });
  await waitFor(() => expect(displayCustomModal).toHaveBeenCalledTimes(2));
  expect(displayCustomModal).toHaveBeenLastCalledWith(
    expect.objectContaining({ title: 'Coach', contents: coaches, selected: [], limit: 2 }),
  );
  // Equal choices in new objects: a comparison by identity would take them for new and open the
  // dialog a third time.
  replaceLists({ coach: coaches.map((coach) => ({ ...coach })) });

  // The first opening was replaced by the second, so its rejection must not be taken for a reset,
  // which would send an empty list. The one expected call is the second opening's answer.
  answers[0]?.reject();
  answers[1]?.resolve(['ana']);
  await waitFor(() => expect(setValue.mock.calls).toEqual([['coach', ['ana']]]));
  // Counted again at the end, when a needless third opening would have had time to show.
  expect(displayCustomModal).toHaveBeenCalledTimes(2);
});
