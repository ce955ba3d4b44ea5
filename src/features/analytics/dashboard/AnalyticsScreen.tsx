import { screenNames } from '@/core/services/eventNames';
import { ErrorRetry } from '@/ui/ErrorRetry';
import { Page } from '@/ui/Page';
import { StorePerformanceIndicators } from '@/ui/performance/StorePerformanceIndicators';
import { Spinner } from '@/ui/Spinner';
import { useAnalyticsStyles } from '../common/useAnalyticsStyles';
import { PeriodBar } from '../period/PeriodBar';
import { rangeOf } from '../period/selectedDate';
import { DashboardCards } from './DashboardCards';
import { useDashboard } from './useDashboard';

/** The dashboard of the sales analytics, for one period. */
export function AnalyticsScreen() {
  const styles = useAnalyticsStyles();
  const { selectedDate, choose, isLoading, isError, retry, answers, refreshing, handleRefresh } =
    useDashboard();

  return (
    <Page screen={screenNames.ANALYTICS} ground="GREY_LIGHTER">
      <StorePerformanceIndicators ctSource={screenNames.ANALYTICS} />
      {isLoading && <Spinner style={styles.spinner} />}
      {isError && <ErrorRetry showImage handleRetry={retry} />}
      {!isLoading && !isError && (
        <>
          <PeriodBar selectedDate={selectedDate} onChange={choose} />
          <DashboardCards
            answers={answers}
            range={rangeOf(selectedDate)}
            refreshing={refreshing}
            onRefresh={handleRefresh}
          />
        </>
      )}
    </Page>
  );
}
