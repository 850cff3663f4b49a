import { StyleSheet, View } from 'react-native';
import { SIZES } from '@/theme/theme';
import { Entering } from '@/ui/Entering';
import { SvgImage } from '@/ui/SvgImage';

const fall = { opacity: 0, translateY: -30 };

const question = [
  { height: 90, marginBottom: 20 },
  { height: 18, marginBottom: 8 },
  { height: 30, marginBottom: 0 },
];
const answer = [
  { height: 90, marginBottom: 0 },
  { height: 36, marginBottom: 10 },
  { height: 33, marginBottom: 0 },
];

type QuizPicturesProps = { name: string | undefined; links: string[] | null | undefined; isAnswer: boolean };

/** One side of a quiz. Its texts are part of the pictures. The first three pictures appear one after the other. */
export const QuizPictures = ({ name, links, isAnswer }: QuizPicturesProps) => (
  <View
    accessible
    role="img"
    aria-label={`${isAnswer ? 'Answer' : 'Question'}: ${name ?? 'quiz'}`}
    style={styles.stack}
  >
    {links?.map((uri, index) => (
      <Entering
        key={uri}
        from={index < 3 ? fall : {}}
        delay={600 * index}
        duration={400}
        style={[styles.box, (isAnswer ? answer : question)[Math.min(index, 2)]]}
      >
        <SvgImage source={{ uri }} style={styles.picture} />
      </Entering>
    ))}
  </View>
);

const styles = StyleSheet.create({
  // As high as either side, so that the card keeps its height.
  stack: { alignItems: 'center', minHeight: 169 },
  box: { width: SIZES.width - 20 },
  picture: { width: '100%', height: '100%' },
});
