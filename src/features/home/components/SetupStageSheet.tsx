import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Profile, SetupStages } from '@/core/api/types/account';
import { useNavigator } from '@/core/navigation/routes';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import type { TextKey } from '@/core/texts';
import type { SvgProps } from '@/platform/svg';
import { AppModal, AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { AddCustomersIllustration } from '@/ui/drawings/AddCustomersIllustration';
import { AddProductsIllustration } from '@/ui/drawings/AddProductsIllustration';
import { CheckCircleIcon } from '@/ui/drawings/CheckCircleIcon';
import { ChevronRightIcon } from '@/ui/drawings/ChevronRightIcon';
import { RiderIcon } from '@/ui/drawings/RiderIcon';
import { ShopIcon } from '@/ui/drawings/ShopIcon';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import type { SetupStage } from '../setupStage';

interface Step {
  label: TextKey;
  Icon: ComponentType<SvgProps>;
  route: 'BusinessDetails' | 'DeliverySettings' | 'SmartCatalogues' | 'ImportCustomers';
  doneWhen: keyof SetupStages;
  button: string;
}

interface Stage {
  description: TextKey;
  Picture?: ComponentType<SvgProps>;
  steps: Step[];
}

const STAGES: Record<SetupStage, Stage> = {
  ADD_IMPORTANT_DETAILS: {
    description: 'ADD_IMPORTANT_DETAILS_DESC',
    steps: [
      {
        label: 'BUSINESS_DETAILS',
        Icon: ShopIcon,
        route: 'BusinessDetails',
        doneWhen: 'businessDetail',
        button: buttonNames.BUSINESS_DETAILS,
      },
      {
        label: 'DELIVERY_DETAILS',
        Icon: RiderIcon,
        route: 'DeliverySettings',
        doneWhen: 'deliveryDetail',
        button: buttonNames.DELIVERY_DETAILS,
      },
    ],
  },
  ADD_PRODUCTS: {
    description: 'ADD_PRODUCTS_DESC',
    Picture: AddProductsIllustration,
    steps: [
      {
        label: 'ADD_PRODUCTS',
        Icon: AddProductsIllustration,
        route: 'SmartCatalogues',
        doneWhen: 'productAdd',
        button: buttonNames.ADD_PRODUCTS,
      },
    ],
  },
  ADD_CUSTOMERS: {
    description: 'ADD_CUSTOMERS_DESC',
    Picture: AddCustomersIllustration,
    steps: [
      {
        label: 'ADD_CUSTOMERS',
        Icon: AddCustomersIllustration,
        route: 'ImportCustomers',
        doneWhen: 'customerAdd',
        button: buttonNames.ADD_CUSTOMERS,
      },
    ],
  },
};

interface Props {
  show: boolean;
  stage: SetupStage;
  store: Profile;
  closeView: () => void;
}

/** Explains the next stage of the shop's set-up and links to its pages. */
export function SetupStageSheet({ show, stage, store, closeView }: Props) {
  const navigator = useNavigator();
  const text = useText();
  const { description, Picture, steps } = STAGES[stage];

  function close() {
    closeView();
    trackTap({ button: buttonNames.CLOSE_LAUNCH, screen: screenNames.MY_SHOP });
  }

  function open({ route, button }: Step) {
    navigator.navigate(route);
    trackTap({ button, screen: screenNames.MY_SHOP });
    closeView();
  }

  const body = (
    <View style={styles.sheet}>
      <Touchable aria-label={text('CLOSE')} style={styles.handle} onPress={close} />
      {Picture && <Picture width={82} height={82} />}
      <AppText size="LG" weight="BLACK" align="center" role="heading" aria-level={2} style={styles.title}>
        {text(stage)}
      </AppText>
      <AppText size="MD" color="BLACK_LIGHTER" align="center">
        {text(description)}
      </AppText>
      <View style={styles.steps}>
        {steps.map((step) => (
          <Touchable key={step.route} style={styles.step} onPress={() => open(step)}>
            <step.Icon width={24} height={24} />
            <AppText weight="BOLD" style={styles.label}>
              {text(step.label)}
            </AppText>
            {store.setupStages?.[step.doneWhen] ? (
              <CheckCircleIcon aria-label={text('DONE')} />
            ) : (
              <ChevronRightIcon />
            )}
          </Touchable>
        ))}
      </View>
    </View>
  );
  return (
    <AppModal
      show={show}
      onClose={closeView}
      type={AppModalType.BOTTOM_SHEET}
      label={text(stage)}
      body={body}
    />
  );
}

const styles = StyleSheet.create({
  sheet: { alignItems: 'center', padding: SPACERS[4] },
  handle: {
    width: 40,
    height: 5,
    marginBottom: SPACERS[6],
    borderRadius: 3,
    backgroundColor: COLORS.GREY_LIGHT,
  },
  title: { marginTop: SPACERS[2], marginBottom: SPACERS[1] },
  steps: { alignSelf: 'stretch', marginTop: SPACERS[4] },
  step: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[3],
    minHeight: 56,
    paddingVertical: SPACERS[3],
    borderTopWidth: 1,
    borderColor: COLORS.GREY_LIGHTER,
  },
  label: { flex: 1 },
});
