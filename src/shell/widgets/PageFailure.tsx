import { errorConstants } from '../../core/errorConstants';
import { imageConstants } from '../../core/imageConstants';
import { PageNotice } from './PageNotice';

type PageFailureProps = { /** The one way on. */ action: string; onPress: () => void };

/** Stands in for a page that could not be had. */
export const PageFailure = (wayOn: PageFailureProps) => (
  <PageNotice
    {...wayOn}
    role="alert"
    picture={imageConstants.ErrorScenario}
    title={errorConstants.SomethingWentWrong}
    note={errorConstants.ErrorView}
  />
);
