import { demoVideos } from '@/core/constants/demoVideos';
import { Bullets, CataloguePopup, PopupVideo } from './CataloguePopup';
import { useCatalogueSteps } from './useCatalogueSteps';

interface Props {
  closeLearningModal: () => void;
  screen: string;
}

/** Explains to a shop that maintains its own catalogue why it should upload the catalogue again. */
export function CatalogueUpdatePopup({ closeLearningModal, screen }: Props) {
  const { uploadCatalogue } = useCatalogueSteps(screen);
  return (
    <CataloguePopup
      onClose={closeLearningModal}
      heading="Why do you need to share an updated catalogue?"
      buttonText="UPDATE CATALOGUE NOW"
      buttonColor="ORANGE_WARNING"
      onPress={() => uploadCatalogue('Custom Catalogue Update PopUp')}
    >
      <Bullets
        lines={[
          'Consumers always look for better and updated prices',
          'Updating the catalogue regularly builds trust among your consumers and helps you increase your sales',
          'Allows marketing for new products available in your store and removing outdated products',
        ]}
      />
      <PopupVideo
        videoId={demoVideos.catalogue.upload.en}
        heading="How does it work?"
        onClose={closeLearningModal}
      />
    </CataloguePopup>
  );
}
