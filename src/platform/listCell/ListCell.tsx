import type { ComponentType } from 'react';

/** What holds a row of a virtual list. Phones keep the size of a hidden screen, so the list's own cell does. */
export const ListCell: ComponentType | undefined = undefined;
