import type { NavigatorScreenParams } from '@react-navigation/native';
import type { Id } from './shared';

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
  CreditCardDetails: { card?: object } | undefined;
};

export type CreditRoutes = {
  CreditScore: NavigatorScreenParams<CreditScoreParamList> | undefined;
  CreditCard: NavigatorScreenParams<CreditCardParamList> | undefined;
};
