import type { FrequentQuestion, SupportChoice } from '../../src/api/types/profile';

export const frequentQuestions: FrequentQuestion[] = [
  {
    id: 1,
    question: 'How do my policies get into the app?',
    answer: 'Connect Gmail or DigiLocker, upload the documents, photograph them, or type the details in.',
  },
  {
    id: 2,
    question: 'Who can see my policies?',
    answer: 'You, and the family members with whom you share them.',
  },
  {
    id: 3,
    question: 'A policy is missing. What can I do?',
    answer: 'Upload its document. When it was rejected, remove the password from the PDF and upload it again.',
  },
];

const subjects: [subject: string, categories: string[]][] = [
  ['My policies', ['A policy is missing', 'A detail is wrong', 'A document was rejected']],
  ['Payments', ['A payment failed', 'A receipt is missing', 'A refund has not arrived']],
  ['My account', ['Change the mobile number', 'Delete the account', 'Something else']],
];

export const supportSubjects: SupportChoice[] = subjects.map(([value], index) => ({ id: index + 1, value }));

export const supportCategories = (subjectId: number): SupportChoice[] | undefined =>
  subjects[subjectId - 1]?.[1].map((value, index) => ({ id: subjectId * 10 + index, value }));
