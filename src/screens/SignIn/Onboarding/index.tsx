/*
 * Lays out the first screen for guests: the carousel with its dots in one column, the ways to log
 * in or sign up in the other. The screen owns the progress value that ties carousel and dots
 * together. E-mail login and sign-up lead to other screens, while the social logins run from here,
 * with a half-transparent loader over the content until they end.
 */
import { useSharedValue } from 'react-native-reanimated';
import { Box, Button, ButtonText, ScrollView, VStack } from '#/components/kit';
import { Loader } from '#/components/Loader';
import { QuestionLine } from '#/components/QuestionLine';
import { Screen } from '#/components/Screen';
import { EVENTS, trackEvent } from '#/core/analytics';
import { isSignUpEnabled, useRemoteValue } from '#/core/remoteConfig';
import { useRoutes } from '#/core/routes';
import { translate } from '#/core/texts';
import { useIsLowWindow, useIsWideWindow } from '#/core/windowSize';
import { Carousel, CarouselItem, slidesOf } from './Carousel';
import { CarouselIndicators } from './CarouselIndicators';
import { SocialButtons } from './SocialButtons';
import { useSocialSignIn } from './useSocialSignIn';

/**
 * Sent with both events below, so that they are counted for the same page.
 */
const page = { pagetype: EVENTS.PAGE_TYPE_ONBOARDING, pagegroup: EVENTS.PAGE_GROUP_ONBOARDING };

/** What a guest sees first: what the app is for, and the ways in. */
export function OnboardingScreen() {
  const routes = useRoutes();
  // What remains after isBusy are the three press handlers, spread into SocialButtons below; their
  // names must match its props.
  const { isBusy, ...socialLogins } = useSocialSignIn();
  // Any value other than 'enabled' hides the sign-up line.
  const canSignUp = useRemoteValue(isSignUpEnabled) === 'enabled';
  // Handed to both Carousel and CarouselIndicators. A change of a shared value does not render
  // this screen again.
  const progress = useSharedValue(0);
  const slides = slidesOf();
  // A phone has the buttons within the thumb's reach, a wide window all in its middle.
  const isWide = useIsWideWindow();
  const isLow = useIsLowWindow();
  // In a low window the columns stand side by side and take half each; otherwise they are stacked
  // at full width. The buttons stop at 440 all the same: in a low window 1000 wide, half would be
  // 500, but they get 440.
  const columnWidth = isLow ? '50%' : '$full';

  const onEmailLogin = () => {
    trackEvent('EVENT_NAME_LOG_IN', page);
    routes.open('LoginScreen');
  };
  // Leaves out the progress it is called with; the event carries only the page.
  const onProgressChange = () => {
    trackEvent('EVENT_NAME_SWIPE_SCREEN', page);
  };

  return (
    <Screen safeArea bg="$white" p="$0">
      <ScrollView
        flex={1}
        contentContainerStyle={{
          flexGrow: 1,
          flexDirection: isLow ? 'row' : 'column',
          alignItems: 'center',
          justifyContent: 'center',
        }}
        showsVerticalScrollIndicator={false}
      >
        <VStack w={columnWidth} flexGrow={isWide ? 0 : 1} justifyContent="center">
          <Carousel height={360} progress={progress} onProgressChange={onProgressChange}>
            {slides.map(slide => (
              <CarouselItem key={slide.title} item={slide} />
            ))}
          </Carousel>
          <CarouselIndicators data={slides} progress={progress} />
        </VStack>
        <VStack w={columnWidth} maxWidth={440} px="$4" pt="$6" pb="$4">
          <Button size="xl" testID="login-btn" onPress={onEmailLogin}>
            <ButtonText fontFamily="$heading" variant="large">
              {translate('login')}
            </ButtonText>
          </Button>
          {canSignUp ? (
            <Box mt="$2">
              <QuestionLine
                question={translate('onboarding.dont_have_account')}
                answer={translate('onboarding.sign_up')}
                answerStyle={{ fontFamily: '$heading', variant: 'title', color: '$primary500' }}
                testID="signup-btn"
                onPress={() => routes.open('CreateAccountScreen')}
              />
            </Box>
          ) : null}
          <SocialButtons {...socialLogins} />
        </VStack>
      </ScrollView>
      {isBusy ? <Loader bg="rgba(255, 255, 255, 0.5)" /> : null}
    </Screen>
  );
}
