/** Mexico's mobile numbers once had a 1 before them, "+52 1 55 …". Contacts and older accounts still hold them so. */
export const dropFormerPrefix = (number = ''): string => number.replace(/^\+521(?=\d{10}$)/, '+52');
