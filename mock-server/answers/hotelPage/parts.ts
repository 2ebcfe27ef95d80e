/** The content platform's own building blocks of a hotel's page. */

export const picture = (src: string, altText: string) => ({
  src,
  mobile: src,
  desktop: src,
  altText,
  variations: [1280, 768, 480].map((width) => ({ breakpoint: width, url: `${src}?width=${width}` })),
});

export type Link = { '@type': 'web-icon' | 'call-icon' | 'button'; title: string; link: string };
export type Hours = { days: string; time: string };

interface ElementParts {
  subtitle?: string;
  /** May hold markup, like the title. */
  description: string;
  image: ReturnType<typeof picture>;
  links?: readonly Link[];
  hours?: readonly Hours[];
}

/** A restaurant, a meeting room or a suite. */
export const element = (title: string, { subtitle = '', links = [], hours = [], ...parts }: ElementParts) => ({
  '@type': 'text-image',
  title,
  subtitle,
  ...parts,
  links,
  hours,
});
