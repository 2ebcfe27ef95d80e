/*
 * Creates the page's click events, which share one component description; the sign-in event also
 * names "signInClick" as its block.
 */
import { describeButtonClicks, describeLinkClicks } from '@/analytics/events/clickEvents';

const componentDescription = 'Member Levels';

export const createMemberLevelsLinkClickEvent = describeLinkClicks(componentDescription);
export const createMemberLevelsButtonClickEvent = describeButtonClicks(componentDescription);
export const createMemberLevelsSignInClickEvent = describeLinkClicks(componentDescription, 'signInClick');
