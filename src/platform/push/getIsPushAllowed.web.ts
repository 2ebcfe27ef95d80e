/** The page shows the local company's messages itself, for which nobody's leave is needed. */
export const getIsPushAllowed = async (): Promise<boolean> => true;
