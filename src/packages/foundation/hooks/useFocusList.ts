import { useState } from 'react';
import type { View } from 'react-native';

function createFocusList() {
  const views: (View | null)[] = [];
  return {
    refOf: (index: number) => (view: View | null) => {
      views[index] = view;
    },
    focus: (index: number) => views[index]?.focus(),
  };
}

/** Lets the keys of a list move the focus between its items. */
export const useFocusList = () => useState(createFocusList)[0];
