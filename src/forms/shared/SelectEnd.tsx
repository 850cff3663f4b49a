import { ActivityIndicator } from 'react-native';
import { COLORS } from '@/theme/theme';
import { chevronDown } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';

/** The right end of a select field: a spinner or an arrow. */
export const SelectEnd = ({ isLoading }: { isLoading: boolean }) =>
  isLoading ? (
    <ActivityIndicator size={24} color={COLORS.blueColor} />
  ) : (
    <SvgImage source={{ uri: chevronDown() }} style={{ width: 24, height: 24 }} />
  );
