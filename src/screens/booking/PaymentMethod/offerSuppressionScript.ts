/** Hides offers of a discount for a telephone number, which lie over the wallet. What holds the wallet itself stays. */
export const getWalletSmsOfferSuppressionScript = (): string => `
const hideOffers = () => {
  for (const element of document.querySelectorAll('div, section, aside, dialog, [role="dialog"], iframe')) {
    if (!/10%\\s*off/i.test(element.textContent)) continue;
    const isOverlay = element.getAttribute('role') === 'dialog' || element.querySelector('input, form, button, iframe');
    if (!isOverlay || element.querySelector('#mycheck-wallet, .mycheck-wallet')) continue;
    element.style.setProperty('display', 'none', 'important');
    element.style.setProperty('visibility', 'hidden', 'important');
    element.style.setProperty('pointer-events', 'none', 'important');
  }
};
hideOffers();
if (document.body) new MutationObserver(hideOffers).observe(document.body, { childList: true, subtree: true });
`;
