/*
 * Holds the fixed content of the home screen: stories, testimonials, carousel cards and quizzes.
 * Nothing here depends on the account. Pictures are given as paths under `/files`, so a new entry
 * also needs its picture there.
 */
import type { CarouselItem, Quiz, Story, Testimonial } from '../../src/api/types/home';

/**
 * The numbers are the file names, from `/files/stories/1.jpg` to `3.jpg`.
 */
export const stories: Story[] = [1, 2, 3].map((number) => ({ imageUrl: `/files/stories/${number}.jpg` }));

export const testimonials: Testimonial[] = [
  {
    clientName: 'Lakshmi Narayanan',
    profilePicUrl: '/files/avatars/2.svg',
    testimonialText: 'All our policies are in one place now, and I was told a week before my car insurance ran out.',
  },
  {
    clientName: 'Farhan Qureshi',
    profilePicUrl: '/files/avatars/3.svg',
    testimonialText: 'My parents’ health cover was far too low. Now I know, and we have changed it.',
  },
  {
    clientName: 'Gurpreet Kaur',
    profilePicUrl: '/files/avatars/4.svg',
    testimonialText: 'It found two policies in my old mails that I had forgotten about.',
  },
];

/**
 * The pictures are the category logos, so renaming one of those files affects these cards too.
 */
export const carousel: CarouselItem[] = [
  {
    title: 'Every policy in one place',
    description: 'Yours and your family’s',
    imageUrl: '/files/categories/Life.svg',
  },
  { title: 'Never miss a renewal', description: 'We remind you in time', imageUrl: '/files/categories/Motor.svg' },
  { title: 'Know your cover', description: 'In words, not in clauses', imageUrl: '/files/categories/Health.svg' },
];

/**
 * Ids and file names follow from the position: 'Sum insured' at index 1 gets id 2 and
 * `/files/quiz/2-question.svg`. Inserting a quiz in front would renumber the others.
 */
export const quizzes: Quiz[] = ['Waiting period', 'Sum insured', 'No-claim bonus'].map((quizName, index) => ({
  quizId: index + 1,
  quizName,
  unAnsweredImageLinksV1: [`/files/quiz/${index + 1}-question.svg`],
  answeredImageLinksV1: [`/files/quiz/${index + 1}-answer.svg`],
}));
