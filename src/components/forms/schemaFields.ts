import { z } from 'zod';

/** Rules that forms share. Each gives its text without the white space around it. */
export const requiredTextField = (message: string) => z.string().trim().min(1, message);
export const optionalTextField = () => z.string().trim();

export const emailField = (requiredMessage: string, invalidMessage: string) =>
  z
    .string()
    .trim()
    .superRefine((text, context) => {
      const message = text ? invalidMessage : requiredMessage;
      // As a record: after a bare text the rules between fields would not run.
      if (!z.regexes.email.test(text)) context.addIssue({ code: 'custom', message });
    });
