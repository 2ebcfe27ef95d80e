/** A browser would open an empty tab for the place, and say nothing. */
export async function openMapApp(_address: string): Promise<void> {
  throw new Error('Browsers know no map application.');
}
