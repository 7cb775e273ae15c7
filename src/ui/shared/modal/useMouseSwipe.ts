import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';

/** On a phone the gesture system cancels a press once a swipe begins, and scroll views come first. */
export function useMouseSwipe(_panel: RefObject<HostInstance | null>, _canSwipe: boolean): void {}
