import { StyleSheet, View } from 'react-native';
import * as spares from '@/assets/common/spares';
import exploreBadge from '@/assets/home/exploreBadge.json';
import { MotorOnboardingBg } from '@/assets/motorClub/onboarding';
import { drawing } from '@/ui/drawing';
import { HtmlRendererComponent } from '@/ui/HtmlRendererComponent';
import { ImageWithFallback } from '@/ui/ImageWithFallback';
import { arrowRight, chevronNext, chevronRight, cross, pencil, person, upload } from '@/ui/icons/kit';
import { billPaymentOutage, serviceOutage } from '@/ui/icons/outage';
import { ProfileHeader, ProfileImageWithNameNRelation, ProfileImg } from '@/ui/ProfileImage';
import { SeenAnimation } from '@/ui/SeenAnimation';
import { Skeleton } from '@/ui/Skeleton';
import { SvgImage } from '@/ui/SvgImage';
import { Sample } from './Sample';

const Person = drawing(person());
const { getHotLeadsBack1, ...sized } = spares;
const Spares = Object.entries(sized).map(
  ([name, picture]) => [name, drawing(typeof picture === 'string' ? picture : picture())] as const,
);
const icon = { width: 24, height: 24 };
const frame = { width: 100, height: 60, backgroundColor: '#E9EEFF' };
const bitmap =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAIAAAACCAIAAAD91JpzAAAAFklEQVR4nGP8z8DAwMDAxMDAwMDAAAANHQEDasKb6QAAAABJRU5ErkJggg==';

const text = `<h3>How a claim works</h3><p>Call the insurer <b>within 24 hours</b>, and keep:</p>
<ul><li>the policy number</li><li>the bills</li><li><a href="https://vantiro.example/forms">the claim form</a></li></ul>`;

export const Pictures = () => (
  <>
    <Sample of="the kit's icons">
      {[arrowRight, chevronRight, chevronNext, pencil, upload, cross].map((draw, index) => (
        <SvgImage key={index} source={{ uri: draw('#010918') }} style={icon} />
      ))}
    </Sample>
    <Sample of="SvgImage: fitted, coverBack, missing">
      <SvgImage source={{ uri: serviceOutage }} style={frame} />
      <SvgImage source={{ uri: serviceOutage }} style={frame} coverBack />
      <SvgImage source={{ uri: '/missing.svg' }} style={frame} />
    </Sample>
    <Sample of="MotorOnboardingBg">
      <SvgImage source={{ uri: MotorOnboardingBg() }} style={{ width: 180, height: 216 }} />
    </Sample>
    <Sample of="pictures that no screen draws, exploreBadge" isWide>
      <View style={styles.spares}>
        {Spares.map(([name, Spare]) => (
          <Spare key={name} />
        ))}
        <SvgImage source={{ uri: getHotLeadsBack1() }} style={{ width: 180, height: 176 }} />
        <SeenAnimation source={exploreBadge} style={{ width: 30, height: 18 }} />
      </View>
    </Sample>
    <Sample of="the pictures of the outage notice">
      <SvgImage source={{ uri: serviceOutage }} style={{ width: '100%', height: 170 }} />
      <SvgImage source={{ uri: billPaymentOutage }} style={{ width: '100%', height: 170 }} />
    </Sample>
    <Sample of="ImageWithFallback: bitmap, vector, missing, none">
      {[bitmap, person(), '/missing.png', undefined].map((uri, index) => (
        <View key={index} style={{ width: 60, height: 60, backgroundColor: '#F6F7FA' }}>
          <ImageWithFallback uri={uri} Fallback={Person} />
        </View>
      ))}
    </Sample>
    <Sample of="ProfileImg: bitmap, vector, missing, none">
      <ProfileImg size={48} uri={bitmap} />
      <ProfileImg size={48} uri={serviceOutage} />
      <ProfileImg size={48} uri="/missing.png" />
      <ProfileImg size={48} />
    </Sample>
    <Sample of="ProfileImageWithNameNRelation: both, name alone, isCenter, rightAligned">
      {[{}, { relation: '' }, { isCenter: true }, { rightAligned: true }].map((changes, index) => (
        <ProfileImageWithNameNRelation
          key={index}
          size={32}
          name="Asha Rao"
          relation="Spouse"
          nameTextVariant="DMSansBlack12"
          relationTextVariant="DMSansMedium12"
          {...changes}
        />
      ))}
    </Sample>
    <Sample of="ProfileHeader">
      <ProfileHeader name="Asha Ramanathan" relation="Spouse" ImageComponent={<Person width={32} height={32} />} />
    </Sample>
    <Sample of="HtmlRendererComponent: with content, while it is on its way">
      <HtmlRendererComponent content={text} />
      <View style={{ width: '100%', height: 60 }}>
        <HtmlRendererComponent content="" />
      </View>
    </Sample>
    <Sample of="Skeleton">
      <Skeleton width={64} height={64} radius={32} />
      <Skeleton width={200} height={20} />
    </Sample>
  </>
);

const styles = StyleSheet.create({
  spares: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    backgroundColor: '#9FB4E8',
  },
});
