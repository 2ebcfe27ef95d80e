/*
 * Builds the nested models of a screen from plain strings: containers hold items, cards hold up to
 * two calls to action, and richText wraps their words. Optional parts become explicit nulls or
 * empty texts, so the keys of a model stay the same whatever is passed.
 */
import type { RichText, ScreenCard, ScreenContainer, ScreenCta, ScreenItem } from '@/content/types';

import { describeImage } from './request';
import type { Scene } from './scenes';

/** The building blocks of the platform's screens. */

export const richText = (text: string): RichText => ({ plaintext: text, markdown: null, html: `<p>${text}</p>` });

/** As the texts of deals come: in HTML alone. */
export const writeHtml = (text: string): RichText => ({ html: `<p>${text.replaceAll('\n\n', '</p><p>')}</p>` });

interface CtaParts {
  scene?: Scene;
  subtitle?: string;
  url?: string;
  screen?: string;
  tags?: string[];
}

/**
 * An empty subtitle becomes null here, whereas card and container turn a missing one into rich
 * text with an empty paragraph.
 */
export const cta = (id: string, title: string, parts: CtaParts = {}): ScreenCta => ({
  type: 'MobileScreenGenericCtaModel',
  id,
  tags: parts.tags ?? [],
  image: parts.scene ? describeImage(parts.scene) : null,
  title: richText(title),
  subtitle: parts.subtitle ? richText(parts.subtitle) : null,
  url: parts.url ?? null,
  screen: parts.screen ?? null,
});

interface CardParts {
  subtitle?: string;
  description?: string;
  /** Markup that is more than one paragraph. */
  html?: string;
  scene?: Scene;
  icon?: string;
  primary?: ScreenCta;
  secondary?: ScreenCta;
}

/**
 * When html is given it wins over description and goes out unwrapped, with plaintext null;
 * richText would put a second paragraph around it.
 */
export const card = (id: string, title: string, parts: CardParts = {}): ScreenCard => ({
  type: 'MobileScreenGenericCardModel',
  id,
  tags: [],
  title: richText(title),
  subtitle: richText(parts.subtitle ?? ''),
  description: parts.html ? { plaintext: null, markdown: null, html: parts.html } : richText(parts.description ?? ''),
  image: parts.scene ? describeImage(parts.scene) : null,
  iconName: parts.icon ?? null,
  primaryCta: parts.primary ?? null,
  secondaryCta: parts.secondary ?? null,
});

export const container = (id: string, title: string, items: ScreenItem[], subtitle = ''): ScreenContainer => ({
  type: 'MobileScreenGenericContainerModel',
  id,
  tags: [],
  title: richText(title),
  subtitle: richText(subtitle),
  modelAfter: null,
  items,
});
