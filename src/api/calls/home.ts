import { get, post } from '../endpointClients';
import {
  HOME_PAGE_DASHBOARD_API_PATH,
  HOME_PAGE_LAYOUT_API_PATH,
  HOME_PAGE_STORY_API_PATH,
  HOME_PAGE_SYNC_API_PATH,
  HOME_PAGE_TESTIMONIALS_API_PATH,
  ONBOARDING_BANNER_DETAILS_PATH,
  POLICY_PENDING_REVIEW_DATA_API_PATH,
} from '../paths';
import { serviceClient } from '../serviceClient';
import type { Id } from '../types/common';
import type {
  CarouselItem,
  DashboardContent,
  HomeLayout,
  HomeModel,
  HomeSync,
  OnboardingConnectorData,
  PendingReview,
  QuizData,
  ReferFriend,
  Story,
  Testimonial,
} from '../types/home';

export const callGetDashboardDataApi = () =>
  serviceClient.load<HomeModel>(HOME_PAGE_DASHBOARD_API_PATH(), { needs: [] });

export const callGetDashboardLayoutDataApi = () => serviceClient.load<HomeLayout>(HOME_PAGE_LAYOUT_API_PATH());

export const callGetPolicySyncDataApi = (isQuiet?: boolean) =>
  serviceClient.load<HomeSync>(HOME_PAGE_SYNC_API_PATH(), { isQuiet });

export const callGetPolicyPendingReviewDataApi = () =>
  serviceClient.load<PendingReview>(POLICY_PENDING_REVIEW_DATA_API_PATH());

// Quiet, because nobody needs the next three: the home leaves them out, or draws their failure in their place.

export const callGetOnBoardingBannerDetailsApi = () =>
  serviceClient.get<OnboardingConnectorData>(ONBOARDING_BANNER_DETAILS_PATH(), { isQuiet: true });

export const callGetDashboardStoryDataApi = () =>
  serviceClient.get<Story[]>(HOME_PAGE_STORY_API_PATH(), { isQuiet: true });

export const callGetDashboardTestimonialDataApi = () =>
  serviceClient.get<Testimonial[]>(HOME_PAGE_TESTIMONIALS_API_PATH(), { isQuiet: true });

export const getDashboardContentData = () => get<DashboardContent>('fectchDashboardContent', '/dashBoardContent');

export const getCarouselData = () => get<CarouselItem[]>('carouselClient', '/staticData/carouselData');

export const referFriendDetails = () => get<ReferFriend>('referFriendClient', '/referFriend');

export const getQuizData = () => get<QuizData>('quizUrl', 'quiz');

export const postQuizData = (quizId: Id) =>
  post<unknown>('quizUrl', 'markAsAnswered', undefined, { params: { quizId } });
