/** So long nobody has read what has just appeared: a press in its place was meant for what stood there before. */
export const READING_MS = 1000;
