import type { ReactNode } from 'react';

import { AppConfigContext, useGetAppConfig } from './appConfig/useGetAppConfig';
import { bundledAppConfig } from './appConfig/normalizeAppConfig';
import { useGetTranslation } from './strings/useGetTranslation';
import { createTranslate, LocaleContext } from './useLocale';

/**
 * Gives everything below it the texts of the guest's language and the configuration. Hundreds of components read them:
 * one request for each screen follows the content, and renews it when it is old by the time the screen opens.
 */
export function ContentProvider({ children }: { children: ReactNode }) {
  const { data: labels } = useGetTranslation();
  const { data: appConfig = bundledAppConfig } = useGetAppConfig();
  const locale = { t: createTranslate(labels) };
  return (
    <LocaleContext value={locale}>
      <AppConfigContext value={appConfig}>{children}</AppConfigContext>
    </LocaleContext>
  );
}
