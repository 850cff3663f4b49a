import type { HomeSync } from '../../src/api/types/home';

export interface HomeState {
  answeredQuizzes: number[];
  /** What has changed without the app's doing. The next sync tells it, once. */
  news: Pick<HomeSync, 'callHomePageAPI' | 'callLayoutAPI' | 'callPolicyReviewAPI' | 'callOnBoardingConnectorAPI'>;
}

export const home = (): HomeState => ({ answeredQuizzes: [], news: {} });
