import { renderInApp } from '@test/renderInApp';
import { screen } from '@testing-library/react';
import { Suspense } from 'react';
import { Text } from 'react-native';
import { expect, test } from 'vitest';
import { lazyComponent } from './lazyComponent';

const Greeting = ({ name }: { name: string }) => <Text>{`Hello ${name}`}</Text>;

test('a part is awaited when it is first shown, and drawn at once when fetched ahead', async () => {
  const waits: string[] = [];
  const Wait = ({ of }: { of: string }) => {
    waits.push(of);
    return null;
  };
  const Late = lazyComponent(async () => Greeting);
  const Early = lazyComponent(async () => Greeting);
  await Early.preload();
  renderInApp(
    <>
      <Suspense fallback={<Wait of="late" />}>
        <Late name="Léa" />
      </Suspense>
      <Suspense fallback={<Wait of="early" />}>
        <Early name="Tom" />
      </Suspense>
    </>,
  );
  await screen.findByText('Hello Léa');
  await screen.findByText('Hello Tom');
  expect(new Set(waits)).toEqual(new Set(['late']));
});
