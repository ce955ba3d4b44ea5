import type { ReactElement } from 'react';
import type { AnalyticsList } from '@/core/api/types/analytics';
import type { audioFiles } from '@/core/constants/audioFiles';
import type { useText } from '@/ui/useText';
import { TopCategoriesSoldCard } from '../bestSellers/TopCategoriesSoldCard';
import { TopProductsSoldCard } from '../bestSellers/TopProductsSoldCard';
import type { CardProps } from '../common/cardProps';
import { type EventPage, NO_PAGE } from '../common/useAnalyticsEvents';
import { KirovoOfferMetricsCard } from '../kirovoOffers/KirovoOfferMetricsCard';
import { OrderDetailsMetricsCard } from '../orders/OrderDetailsMetricsCard';
import { OnlineCatalogueCard } from '../overview/OnlineCatalogueCard';
import { OnlineVisitorsCard } from '../overview/OnlineVisitorsCard';
import { OverallMetricsCard } from '../overview/OverallMetricsCard';
import { PaymentModesCard } from '../overview/PaymentModesCard';
import { PopularProductsCard } from '../popular/PopularProductsCard';
import { ReviewStickersCard, reviewsTitle } from '../reviews/ReviewStickersCard';
import { ShopOffersPerformanceCard } from '../shopOffers/ShopOffersPerformanceCard';
import type { DashboardAnswers } from './useDashboard';

export interface AnalyticsSection {
  /** The section's value in the route parameter `sectionName`. */
  routeKey: string;
  /** The section's name in the events of the SECTIONS sheet. */
  CTKey: string;
  narrationKey: keyof typeof audioFiles.analytics.home;
  /** The section's name in the events of its speaker, and their page if it isn't the default one. */
  audioPlayed: string;
  page?: EventPage;
  label: (text: ReturnType<typeof useText>, answers: DashboardAnswers) => string;
  /** Null if the section has no data. */
  card: (answers: DashboardAnswers, props: CardProps) => ReactElement | false | null | undefined;
}

const hasRows = <Row,>(list?: AnalyticsList<Row>): list is AnalyticsList<Row> => (list?.count ?? 0) > 0;

/** The sections of the dashboard, from top to bottom. */
export const analyticsSections: AnalyticsSection[] = [
  {
    routeKey: 'overall_metrics',
    CTKey: 'Overall Metrics',
    narrationKey: 'overallMetrics',
    audioPlayed: 'OverAll Metrics',
    label: (text) => text('OVERALL_METRICS'),
    card: ({ overallMetrics }, props) =>
      overallMetrics && <OverallMetricsCard overallMetrics={overallMetrics} {...props} />,
  },
  {
    routeKey: 'order_details',
    CTKey: 'Order Details',
    narrationKey: 'orderMetrics',
    audioPlayed: 'Order Details',
    label: (text) => text('ORDER_DETAILS'),
    card: ({ orderMetrics }, props) =>
      orderMetrics && <OrderDetailsMetricsCard orderMetrics={orderMetrics} {...props} />,
  },
  {
    routeKey: 'online_visitors',
    CTKey: 'Online Visitors',
    narrationKey: 'onlineVisitors',
    audioPlayed: 'Online Visitiors',
    label: (text) => text('ONLINE_VISITORS'),
    card: ({ onlineVisitorsMetrics: metrics }, props) =>
      metrics && <OnlineVisitorsCard onlineVisitorsMetrics={metrics} {...props} />,
  },
  {
    routeKey: 'kirovo_offers',
    CTKey: 'Kirovo Offers',
    narrationKey: 'kirovoOffers',
    audioPlayed: 'Kirovo Offers',
    label: (text) => text('KIROVO_OFFERS'),
    card: ({ kirovoOfferMetrics: metrics }, props) =>
      metrics && <KirovoOfferMetricsCard offerMetrics={metrics} {...props} />,
  },
  {
    routeKey: 'shop_offer_performance',
    CTKey: 'Shop Offer Performance',
    narrationKey: 'shopOffers',
    audioPlayed: 'Shop Offer Performance',
    page: NO_PAGE,
    label: (text) => text('SHOP_OFFERS_PERFORMANCE'),
    card: ({ shopOffers }, props) =>
      shopOffers && <ShopOffersPerformanceCard shopOffers={shopOffers} {...props} />,
  },
  {
    routeKey: 'online_catalogue',
    CTKey: 'Online Catalogue',
    narrationKey: 'productCatalogue',
    audioPlayed: 'Online Catalogue',
    label: (text) => text('ONLINE_CATALOGUE'),
    card: ({ productCatalogue }, props) =>
      productCatalogue && <OnlineCatalogueCard productCatalogue={productCatalogue} {...props} />,
  },
  {
    routeKey: 'popular_products',
    CTKey: 'Popular Products',
    narrationKey: 'popularProducts',
    audioPlayed: 'Popular Products',
    label: (text) => text('POPULAR_PRODUCTS'),
    card: ({ popularProducts: list }, props) =>
      hasRows(list) && <PopularProductsCard popularProducts={list} {...props} />,
  },
  {
    routeKey: 'top_products_sold',
    CTKey: 'Top Products Sold',
    narrationKey: 'topProductsSold',
    audioPlayed: 'Top Products Sold',
    label: (text) => text('TOP_PRODUCTS_SOLD'),
    card: ({ topProductsSold: list }, props) =>
      hasRows(list) && <TopProductsSoldCard topProductsSold={list} {...props} />,
  },
  {
    routeKey: 'top_categories_sold',
    CTKey: 'Top Categories Sold',
    narrationKey: 'topCategoriesSold',
    audioPlayed: 'Top Categories Sold',
    label: (text) => text('TOP_CATEGORIES_SOLD'),
    card: ({ topCategoriesSold: list }, props) =>
      hasRows(list) && <TopCategoriesSoldCard topCategoriesSold={list} {...props} />,
  },
  {
    routeKey: 'compliments',
    CTKey: 'Compliments',
    narrationKey: 'positiveReviews',
    audioPlayed: 'Positive Reviews',
    page: NO_PAGE,
    label: (text, { positiveStickers }) => reviewsTitle(text, positiveStickers, false),
    card: ({ positiveStickers: list }, props) =>
      hasRows(list) && <ReviewStickersCard reviews={list} {...props} />,
  },
  {
    routeKey: 'negative_reviews',
    CTKey: 'Negative Reviews',
    narrationKey: 'negativeReviews',
    audioPlayed: 'Negative Reviews',
    page: NO_PAGE,
    label: (text, { negativeStickers }) => reviewsTitle(text, negativeStickers, true),
    card: ({ negativeStickers: list }, props) =>
      hasRows(list) && <ReviewStickersCard reviews={list} negativeReviews {...props} />,
  },
  {
    routeKey: 'mode_of_payment',
    CTKey: 'Mode of Payment',
    narrationKey: 'paymentModes',
    audioPlayed: 'Mode Of Payments',
    label: (text) => text('MODE_OF_PAYMENTS'),
    card: ({ paymentModes }, props) =>
      paymentModes && <PaymentModesCard paymentModes={paymentModes} {...props} />,
  },
];
