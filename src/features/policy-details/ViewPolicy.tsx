import { ScrollView, StyleSheet, View } from 'react-native';
import { defaultInsurer, headerDecoration } from '@/assets/common/pictures';
import { ink } from '@/theme/ink';
import { Accordion } from '@/ui/Accordion';
import { PageHeader } from '@/ui/PageHeader';
import { SvgImage } from '@/ui/SvgImage';
import { FirmRow } from './FirmRow';
import { GlidingInput } from './GlidingInput';

const groups: [title: string, labels: string[]][] = [
  [
    'Policy details',
    [
      'Name of your plan',
      'Mobile Number',
      'Email Id',
      'Person insured in this policy',
      'Sum Assured(Insurance Cover Amount)',
      'Premium Instalment*',
      'Payment Frequency',
    ],
  ],
  [
    'Insured details',
    [
      'Name of the Life Assured',
      'Policy Number',
      'Benefit Option',
      'Policy Issue Date',
      'Policy Term in years',
      'Policy Acceptance Date',
      'Date of Maturity',
      'Premium payment option',
      'Premium Payment Term in years',
      'Total instalment premium(Rs.)',
      'Periodicity of payment of premium(premium frequency)',
      'Due date of last premium payable',
      'Policy sourced by Distance Mode',
      'Death Benefit Payout Option',
      'Lump sum(Rs.)',
      'Income(Rs.)',
      'Increasing Income(Rs.)',
      'Nominee(Name)',
      "Nominee's Relationship with the Life Assured",
      'Nominee age( in years)',
    ],
  ],
  ['Receipt details', ['Name of Policy Holder', 'Policy Name', 'Policy Number', 'Receipt Number', 'Date of Receipt']],
  [
    'Premium details (₹)',
    ['Premium Installment(A)', 'Goods and Services tax / Cess(B)', 'Premium Amount received(A+B)'],
  ],
  ['Payment Details', ['Frequency of Payment', 'Cheque / Transaction No', 'Cheque / Transaction Date', 'Bank Name']],
];

/** The three kinds of payout are indented below "Death Benefit Payout Option". */
const isPart = (label: string) => /^(Lump sum|Income|Increasing Income)/.test(label);

/** A sample of a life policy's details, with empty boxes to type into. */
export const ViewPolicy = () => (
  <View style={styles.page}>
    <SvgImage source={{ uri: headerDecoration }} style={styles.decoration} />
    <PageHeader title="Policy details" />
    <ScrollView contentContainerStyle={styles.content}>
      <FirmRow logo={defaultInsurer} name="Nilgiri Life" longest={40} line="Jeevan Kavach Plus" />
      {groups.map(([title, labels]) => (
        <Accordion key={title} title={title}>
          <View style={styles.boxes}>
            {labels.map((label) => (
              <View key={label} style={isPart(label) && styles.part}>
                <GlidingInput label={label} />
              </View>
            ))}
          </View>
        </Accordion>
      ))}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  decoration: { position: 'absolute', top: 0, right: 0, width: 140, height: 100 },
  content: { gap: 12, padding: 16, paddingTop: 4, paddingBottom: 24 },
  boxes: { gap: 12 },
  part: { marginLeft: 16 },
});
