/** Lower-cases all but the first letter: "No Availability" reads "No availability". */
export function capitalizeFirstLetter(text: string): string {
  return text.slice(0, 1) + text.slice(1).toLowerCase();
}
