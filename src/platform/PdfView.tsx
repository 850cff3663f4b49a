import type { StyleProp, ViewStyle } from 'react-native';
import Pdf from 'react-native-pdf';
import { addressOf } from './fileName';

export interface PdfViewProps {
  /** The path of a file of the app. */
  path: string;
  style?: StyleProp<ViewStyle>;
  /** Drawn while the document opens; `progress` goes from 0 to 1. */
  renderProgress?: (progress: number) => React.ReactElement;
}

const ignore = () => undefined;

/** Shows a document, its pages fitted to the width. */
export const PdfView = ({ path, style, renderProgress }: PdfViewProps) => (
  <Pdf
    source={{ uri: addressOf(path), cache: false }}
    fitPolicy={0}
    style={style}
    renderActivityIndicator={renderProgress}
    onError={ignore}
    onPressLink={ignore}
  />
);
