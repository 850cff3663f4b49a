/*
 * Lists the endpoints behind the home screen. Answers about the person are worked out from the
 * account at each request, mostly by the rules, while stories, testimonials and the carousel are
 * the same for everyone. Two handlers write to the account themselves: the sync route empties the
 * news that other routes have left there, and markAsAnswered stores the quiz id from which the
 * quiz route derives isAnswered.
 */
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
} from '../../src/api/types/home';
import { reviewOf } from '../familyReview/rules';
import { get, post, Refusal } from '../http';
import { pendingOf, pendingSummary } from '../policies/rules';
import { stories, testimonials } from './marketing';
import { carousel } from './promotions';
import { quizzes } from './quizzes';
import { connectorOf, homeModelOf, layoutOf } from './rules';

export const home = [
  get<HomeModel>('/policy/vantiro/homepage/main', ({ account }) => homeModelOf(account)),

  get<HomeLayout>('/policy/vantiro/homepage/layoutConfiguration', ({ account }) => layoutOf(account)),

  get<HomeSync>('/policy/vantiro/homepage/carouselData', ({ account }) => {
    // Held before the reset, because the reply is built after it and would otherwise find no
    // flags.
    const { news } = account;
    // Each flag is sent once, because the app loads the data again each time.
    account.news = {};
    // The frequency never changes: after a change the app would ask again at once.
    return { ...news, refreshFrequency: 15, policyPending: pendingSummary(account, []) };
  }),

  get<PendingReview>('/policy/vantiro/homepage/mini/pdms/pendingReview', ({ account }) => ({
    // The waiting policies are counted with the person to whom they belong.
    policyPending: pendingSummary(account, []),
    familyReviewData: reviewOf(account, pendingOf(account)),
  })),

  get<OnboardingConnectorData>('/dezizeri/onBoardingBannerDetails', ({ account }) => connectorOf(account)),

  get<Story[]>('/catalog/vantiro/marketing/getStory', () => stories),
  get<Testimonial[]>('/catalog/vantiro/marketing/getTestimonials', () => testimonials),
  get<CarouselItem[]>('/catalog/vantiro/staticData/carouselData', () => carousel),
  get<DashboardContent>('/policy/vantiro/dashBoardContent', () => ({ content: 'All your policies, in one place.' })),
  get<ReferFriend>('/catalog/vantiro/referFriend', () => ({ app_link: 'https://links.vantiro.example/refer' })),

  get<QuizData>('/policy/vantiro/homepage/gamification/quiz', ({ account }) => ({
    timerDurationSec: 30,
    quizDetails: quizzes.map((quiz) => ({ ...quiz, isAnswered: account.answeredQuizzes.includes(quiz.quizId) })),
  })),

  post<null>(
    '/policy/vantiro/homepage/gamification/markAsAnswered',
    ({ account, query }) => {
      // The query holds text and the quizzes hold numbers, so "3" must become 3 to match. Text
      // that is no number becomes NaN, equals no id and is refused.
      const id = Number(query.quizId);
      if (!quizzes.some(({ quizId }) => quizId === id)) throw new Refusal(400, 'This quiz does not exist.');
      // A repeated request succeeds without storing the id twice.
      if (!account.answeredQuizzes.includes(id)) account.answeredQuizzes.push(id);
      return null;
    },
    { query: ['quizId'] },
  ),
];
