import type { HomeSync } from '../../src/api/types/home';

export interface HomeState {
  answeredQuizzes: number[];
  /** Data that has changed without a request of the app. The next sync reply names it once. */
  news: Pick<HomeSync, 'callHomePageAPI' | 'callLayoutAPI' | 'callPolicyReviewAPI' | 'callOnBoardingConnectorAPI'>;
}

export const home = (): HomeState => ({ answeredQuizzes: [], news: {} });
