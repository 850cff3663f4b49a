import howToShare from '@/assets/accessKey/howToShare.json';
import whatIsPolicyShare from '@/assets/accessKey/whatIsPolicyShare.json';
import whyItIsImportant from '@/assets/accessKey/whyItIsImportant.json';

export const scenes = [whatIsPolicyShare, whyItIsImportant, howToShare];
