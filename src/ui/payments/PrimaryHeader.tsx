import { StyleSheet } from 'react-native';
import { billPayMark } from '@/assets/payments/pictures';
import { cutText } from '@/common/rules/texts';
import { ink } from '@/theme/ink';
import { PageHeader } from '../PageHeader';
import { SvgImage } from '../SvgImage';

interface PrimaryHeaderProps {
  title: string;
  goBack: () => void;
  /** True when left out. */
  showLogo?: boolean;
}

/** The top of the pages for bills. */
export const PrimaryHeader = ({ title, goBack, showLogo = true }: PrimaryHeaderProps) => (
  <PageHeader title={cutText(title, 25, 22)} numberOfLines={2} onBack={goBack} style={styles.header}>
    {showLogo && <SvgImage source={{ uri: billPayMark }} style={styles.logo} />}
  </PageHeader>
);

const styles = StyleSheet.create({
  header: { backgroundColor: ink.onDark },
  logo: { width: 51, height: 17 },
});
