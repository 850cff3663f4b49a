export { MailIdList } from './MailIdList';
export { ReferFriendShare } from './ReferFriendShare';
export type { HomeSectionProps } from './sectionProps';
export * from './sections';
export { WelviaWebView } from './WelviaWebView';
