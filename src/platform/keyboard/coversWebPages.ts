/** Web views of iPhones make room for the keyboard themselves, and pages in a browser need none. */
export const coversWebPages: boolean = false;
