/** How many children of the outermost sequence may play before the run pauses. Without a budget it never does. */
export function createSequenceBudget() {
  let budget = 0;
  let depth = 0;
  return {
    add: () => {
      budget += 1;
    },
    clear: () => {
      budget = 0;
    },
    reset: () => {
      budget = 0;
      depth = 0;
    },
    enter: () => {
      depth += 1;
      return depth;
    },
    exit: () => {
      depth = Math.max(0, depth - 1);
    },
    /** True when the last of it has just been spent. Sequences within the outermost one spend nothing. */
    spend: (token: number) => {
      if (token !== 1 || budget === 0) return false;
      budget -= 1;
      return budget === 0;
    },
  };
}
