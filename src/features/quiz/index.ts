export { QuizGamificationSection, type QuizGamificationSectionProps } from './QuizGamificationSection';
