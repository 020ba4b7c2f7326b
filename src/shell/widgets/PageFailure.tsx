import { appConstants } from '../../core/appConstants';
import { errorConstants } from '../../core/errorConstants';
import { imageConstants } from '../../core/imageConstants';
import { PageNotice } from './PageNotice';

type PageFailureProps = { /** Where the one way on isn't to try again. */ action?: string; onPress: () => void };

/** Stands in for a page that could not be had. */
export const PageFailure = ({ action = appConstants.Retry, onPress }: PageFailureProps) => (
  <PageNotice
    action={action}
    onPress={onPress}
    role="alert"
    picture={imageConstants.ErrorScenario}
    title={errorConstants.SomethingWentWrong}
    note={errorConstants.ErrorView}
  />
);
