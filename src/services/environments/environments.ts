/** The backends that the app can run against, in the order in which they are offered for choice. */
export const Environments = {
  DEV65: 'dev65',
  PROD: 'prod',
  DEV3: 'dev3',
  FQAX: 'fqax',
  FQA: 'fqa',
  PREVIEW: 'preview',
  RQA: 'rqa',
  DEV1: 'dev1',
  PROD1: 'prod1',
  STAGE: 'stage',
  MOBILE_TEST: 'local',
} as const;

export type Environment = (typeof Environments)[keyof typeof Environments];

export const isMockEnvironment = (name: string): boolean => name === Environments.MOBILE_TEST;

export const isProdEnvironment = (name: string): boolean => name === Environments.PROD || name === Environments.PROD1;

/** Testers of the other environments run whatever version they were given. */
export const isForceUpdateEnabled = (environment: string): boolean => isProdEnvironment(environment);
