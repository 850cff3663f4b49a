import { emptyList } from '@/assets/portfolio/pictures';
import { navigate } from '@/navigation/navigation';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { PolicyInvitation } from '@/ui/PolicyInvitation';

/** Shown when a link leads to a policy that the user doesn't have. */
export const PolicyGone = () => (
  <PolicyInvitation picture={emptyList} title="No policy found" text="This policy isn’t in your portfolio.">
    <ThemeButton
      title="Go to portfolio"
      size="m"
      onPress={() => navigate('Dashboard', { screen: 'Portfolio', params: { selected: 'MyPortfolio' } })}
    />
  </PolicyInvitation>
);
