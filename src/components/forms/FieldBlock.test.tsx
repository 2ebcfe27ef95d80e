import { screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { TextInput } from 'react-native';

import { renderComponent } from '../../../jest/renderComponent';
import { FieldBlock } from './FieldBlock';
import { ZANDTextInput } from './textInput/ZANDTextInput';

test('who types keeps the keyboard when a field above goes', async () => {
  const ref = createRef<TextInput>();
  const renderBlock = (hasZipCode: boolean) => (
    <FieldBlock>
      {hasZipCode && <ZANDTextInput label="ZIP code" />}
      <ZANDTextInput label="Phone" ref={ref} />
    </FieldBlock>
  );
  await renderComponent(renderBlock(true));
  const phone = ref.current;
  await screen.rerenderAsync(renderBlock(false));
  expect(screen.queryByText('ZIP code')).toBeNull();
  expect(phone).not.toBeNull();
  expect(ref.current === phone).toBe(true);
});
