/**
 * Test ids for the bar and for the runs inside it.
 */
export const TooltipIds = { tooltipPortal: 'tooltip-container', tooltipText: 'tooltip-text' } as const;
