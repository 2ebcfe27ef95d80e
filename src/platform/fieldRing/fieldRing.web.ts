import './fieldRing.css';

/** The field's whole box shows that the cursor, or the list, is in it: a ring around the bare text would cross its border. */
export const textFieldRing = { dataSet: { fieldRing: 'text' } };
export const listFieldRing = { dataSet: { fieldRing: 'list' } };
