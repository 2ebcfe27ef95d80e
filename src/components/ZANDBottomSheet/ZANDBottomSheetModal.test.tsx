/*
 * Checks that a sheet sized by its content still has something to measure when that content
 * throws. The library is replaced by its mock and a fake sheet, and the sheet is opened through
 * its ref, as callers do.
 */
import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { act, screen, within } from '@testing-library/react-native';
import { createRef, type ReactNode } from 'react';
import { View as MockView } from 'react-native';

import { renderComponent } from '../../../jest/renderComponent';

import { ZANDBottomSheetModal } from './ZANDBottomSheetModal';

// Jest lets a mock factory use outside variables whose names begin with "mock", hence `MockView`.
// Later entries replace earlier ones.
jest.mock('@gorhom/bottom-sheet', () => ({
  ...jest.requireActual<object>('@gorhom/bottom-sheet/mock'),
  ...jest.requireActual<object>('../../../jest/FakeSheet'),
  BottomSheetView: (props: object) => <MockView testID="measured" {...props} />,
}));

function Broken(): ReactNode {
  throw new Error('broken');
}

test('a sheet as high as its content is as high as the message when the content fails', async () => {
  // React logs errors that a boundary catches; this keeps them out of the test's output.
  jest.spyOn(console, 'error').mockImplementation();
  const sheet = createRef<BottomSheetModal>();
  await renderComponent(
    <ZANDBottomSheetModal enableDynamicSizing ref={sheet}>
      <Broken />
    </ZANDBottomSheetModal>,
  );
  await act(async () => sheet.current?.present());
  expect(within(screen.getByTestId('measured')).getByText('An Error Occurred')).toBeOnTheScreen();
});
