/*
 * Renders a real row and sends it mouse events, to check that a drag scrolls it and that only a
 * nearly still press reaches the card.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { FlatList, Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { sidewaysRow } from './sidewaysRow';
import { Touchable } from './Touchable';

test('a mouse drags a row sideways without pressing the card under it', () => {
  const onPress = vi.fn();
  render(
    <FlatList
      {...sidewaysRow}
      testID="row"
      style={{ width: 200 }}
      data={['One', 'Two', 'Three']}
      renderItem={({ item }) => (
        <Touchable onPress={onPress} style={{ width: 150 }}>
          <Text>{item}</Text>
        </Touchable>
      )}
    />,
  );
  const card = screen.getByText('One');
  const pressAndMoveBy = (distance: number) => {
    fireEvent.mouseDown(card, { clientX: 140 });
    fireEvent.mouseMove(card, { clientX: 140 + distance });
    fireEvent.mouseUp(card);
    fireEvent.click(card);
  };

  // Moving 100 to the left raises `scrollLeft` from 0 to 100, and the click that follows is
  // stopped before the card gets it.
  pressAndMoveBy(-100);
  expect(screen.getByTestId('row').scrollLeft).toBe(100);
  expect(onPress).not.toHaveBeenCalled();
  // A move of 2 is within the reach of 5, so it counts as a click.
  pressAndMoveBy(2);
  expect(onPress).toHaveBeenCalledOnce();
});
