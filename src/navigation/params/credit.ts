import type { NavigatorScreenParams } from '@react-navigation/native';
import type { CreditCardRecord } from '@/common/records/creditCards';
import type { Id } from '@/common/records/values';

export type CreditScoreParamList = {
  CreditScoreHome: undefined;
  OTP: { hasMobileNumber?: boolean } | undefined;
  Pan: undefined;
  Mobile: { title?: string } | undefined;
  ErrorScreen: { type?: 'wentWrong' | 'notFound' } | undefined;
};

export type CreditCardParamList = {
  CreditCardHome: { cardId?: Id | null } | undefined;
  CardListHome: undefined;
  AddedCreditCardDetails: { cardId?: Id } | undefined;
  /** One screen for each `initialInsuranceType`. */
  AddCreditCard: { initialInsuranceType?: string } | undefined;
  CreditCardDetails: { card: CreditCardRecord } | undefined;
};

export type CreditRoutes = {
  CreditScore: NavigatorScreenParams<CreditScoreParamList> | undefined;
  CreditCard: NavigatorScreenParams<CreditCardParamList> | undefined;
};
