let callback: (() => void) | undefined;

/** Called once the tooltip's text has been read out. The store can't hold functions. */
export function setAnnouncementCompleteCallback(next: (() => void) | undefined) {
  callback = next;
}

export function getAnnouncementCompleteCallback() {
  return callback;
}

export function clearAnnouncementCompleteCallback() {
  callback = undefined;
}
