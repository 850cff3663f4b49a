import { useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { backCircle } from '@/assets/onboarding/pictures';
import { warning } from '../icons/line';
import { SvgImage } from '../SvgImage';
import { TextComponent } from '../TextComponent';
import { Touchable } from '../Touchable';
import { useTopSpace } from '../useTopSpace';
import { NivoraProgressBar, type NivoraProgressBarProps } from './NivoraProgressBar';
import { OnboardProgressBar } from './OnboardProgressBar';

const ERROR = '#B21212';

export type OnboardHeaderProps = Partial<NivoraProgressBarProps> & {
  showArrow?: boolean;
  /** In place of going back in the navigator. */
  handleBack?: () => void;
  /** Called with an empty text before going back: the error belongs to the step that is left. */
  setNewErrorMessage?: (message: string) => void;
  showProgress?: boolean;
  /** In percent. Without it the progress bar draws nothing. */
  progressValue?: number;
  showNivora?: boolean;
  /** Shows the message in place of everything else. */
  showError?: boolean;
  errorMessage?: string;
  style?: StyleProp<ViewStyle>;
};

/** The top of every screen that asks a new user something. */
export function OnboardHeader({
  showArrow = true,
  handleBack,
  setNewErrorMessage,
  showProgress = true,
  progressValue,
  showNivora = false,
  activeStep = 0,
  fromOb = false,
  nivoraData,
  showError = false,
  errorMessage = 'Policies count mismatch with policy types',
  style,
}: OnboardHeaderProps) {
  const navigation = useNavigation();
  const paddingTop = useTopSpace();

  const goBack = () => {
    setNewErrorMessage?.('');
    if (handleBack) handleBack();
    else if (navigation.canGoBack()) navigation.goBack();
  };

  return (
    <View style={[style, { paddingTop }]}>
      {showError && (
        <View style={styles.error}>
          <SvgImage source={{ uri: warning(ERROR) }} style={styles.errorIcon} />
          <TextComponent variant="DMSansSemiBold12" role="alert" style={styles.errorText}>
            {errorMessage}
          </TextComponent>
        </View>
      )}
      {/* It stays mounted behind an error: the progress would count up from 0 again after it. */}
      <View style={[styles.row, showError && styles.hidden]}>
        {showArrow && (
          <Touchable aria-label="Back" hitSlop={8} onPress={goBack}>
            <SvgImage source={{ uri: backCircle }} style={styles.back} />
          </Touchable>
        )}
        {showProgress && <OnboardProgressBar progress={progressValue} />}
        {showNivora && <NivoraProgressBar activeStep={activeStep} fromOb={fromOb} nivoraData={nivoraData} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  hidden: { display: 'none' },
  back: { width: 40, height: 40 },
  error: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 40,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: '#FEF1F1',
  },
  errorIcon: { width: 16, height: 16 },
  errorText: { flex: 1, color: ERROR },
});
