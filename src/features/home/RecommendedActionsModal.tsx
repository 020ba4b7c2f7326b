import { StackActions } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { dBConstants } from '../../core/dBConstants';
import { pageConstants } from '../../core/pageConstants';
import { Utility } from '../../core/Utility';
import { TrackError } from '../../platform/trackError';
import { useAppNavigation } from '../../shell/routes';
import { heightPx } from '../../shell/sizing';
import { useFollowed } from '../../shell/widgets/useFollowed';
import { ActionRow } from './ActionRow';
import { dismissAction, type RecommendedAction } from './recommendedActions';

type RecommendedActionsModalProps = {
  data: RecommendedAction[];
  /** Has the rows found anew. */
  onClose: () => void;
};

/** What the customer still has to do; each row leads there, or can be slid away. */
export function RecommendedActionsModal({ data, onClose }: RecommendedActionsModalProps) {
  const navigation = useAppNavigation();
  const [actions, setActions] = useFollowed(data);

  const handlePress = async (action: RecommendedAction) => {
    try {
      const [stack, params] = await targetOf(action);
      navigation.dispatch(StackActions.push(stack, params));
    } catch (error) {
      TrackError(error);
    }
  };

  const handleDelete = async (action: RecommendedAction) => {
    setActions(actions.filter(({ id }) => id !== action.id));
    await dismissAction(action).catch(TrackError);
    onClose(); // after a failure the row comes back
  };

  return (
    <View style={styles.list}>
      {actions.map((action) => (
        <ActionRow
          key={action.id}
          action={action}
          onPress={() => handlePress(action)}
          onDismiss={() => handleDelete(action)}
        />
      ))}
    </View>
  );
}

async function targetOf({ type, sku }: RecommendedAction) {
  switch (type) {
    case 'medical':
      return [pageConstants.AccountNavigator, { screen: pageConstants.EditProfilePage }] as const;
    case 'profile': {
      const firstName = await Utility.getSecureValue<string>(dBConstants.FirstName);
      const lastName = await Utility.getSecureValue<string>(dBConstants.LastName);
      const parameter = { profilePic: '', profileName: `${firstName ?? ''} ${lastName ?? ''}` };
      return [pageConstants.AccountNavigator, { screen: pageConstants.ProfilePicPage, params: { parameter } }] as const;
    }
    case 'address':
      return [pageConstants.ShoppingNavigator, { screen: pageConstants.SavedAddressPage }] as const;
    case 'products': {
      const params = { productCode: sku };
      return [pageConstants.ShoppingNavigator, { screen: pageConstants.ProductDetailsPage, params }] as const;
    }
  }
}

const styles = StyleSheet.create({
  // The raised card of the tab bar stands in front of the sheet's end.
  list: { gap: heightPx(16), paddingBottom: heightPx(64) },
});
