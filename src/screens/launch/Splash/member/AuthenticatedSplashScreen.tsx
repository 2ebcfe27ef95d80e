import { AuthenticatedSplashContent } from './AuthenticatedSplashContent';
import { useAuthenticatedSplashScreen } from './useAuthenticatedSplashScreen';
import { useSplashPhoto } from './useSplashPhoto';

interface AuthenticatedSplashScreenProps {
  /** Called when the app is ready and the picture has landed. */
  onFinish: () => void;
  /** Called with the picture that the member sees, once it lies where the home page shows it. */
  onLanded: (heroImageUrl?: string) => void;
  isReady?: boolean;
  imageUrl?: string;
}

/** Greets a member with a picture that becomes the home page's. */
export function AuthenticatedSplashScreen({
  onFinish,
  onLanded,
  isReady = false,
  imageUrl,
}: AuthenticatedSplashScreenProps) {
  const photo = useSplashPhoto(imageUrl);
  const { width, values, cardMarginTop } = useAuthenticatedSplashScreen({
    hasPhoto: photo.isSettled,
    isReady,
    onLanded: () => onLanded(photo.shownUrl),
    onFinish,
  });
  return (
    <AuthenticatedSplashContent
      cardMarginTop={cardMarginTop}
      imageUrl={photo.source}
      onImageError={photo.giveUp}
      onImageLoad={photo.settle}
      values={values}
      width={width}
    />
  );
}
