import { FeatureFlags } from '@/config/FeatureFlags';
import { Colors } from './Colors';
import { Fonts } from './Fonts';
import { Metrics } from './Metrics';

/** Plain style records, for spreading into a view's own style sheet. */
export const ApplicationStyles = {
  screen: {
    mainContainer: { flex: 1, backgroundColor: Colors.transparent },
    backgroundImage: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
    container: {
      flex: 1,
      paddingTop: Metrics.baseMargin,
      paddingHorizontal: Metrics.marginHorizontal,
      backgroundColor: Colors.transparent,
    },
    section: { margin: Metrics.section, padding: Metrics.baseMargin },
    sectionText: {
      ...Fonts.style.normal,
      paddingVertical: Metrics.doubleBaseMargin,
      color: Colors.white,
      marginVertical: Metrics.smallMargin,
      textAlign: 'center',
    },
    subtitle: {
      color: Colors.white,
      padding: Metrics.smallMargin,
      marginBottom: Metrics.smallMargin,
      marginHorizontal: Metrics.smallMargin,
    },
    titleText: { ...Fonts.style.h2, fontSize: Fonts.size.medium, color: Colors.purple10 },
  },
  position: {
    center: { alignItems: 'center', justifyContent: 'center' },
    centerHorizontal: { alignItems: 'center' },
    centerVertical: { justifyContent: 'center' },
  },
  text: {
    textTitle: {
      ...Fonts.style.base13SemiBold,
      color: Colors.blue130,
      marginHorizontal: Metrics.marginHorizontal,
      marginTop: Metrics.marginVertical,
    },
    textRegular: { color: Colors.white, fontSize: Fonts.size.regular, fontFamily: Fonts.type.base },
    textButton: { color: Colors.white, fontSize: Fonts.size.medium, fontFamily: Fonts.type.ubuntuMedium },
    textSmall: { color: Colors.white, fontSize: Fonts.size.small, fontFamily: Fonts.type.base },
    textLink: { color: Colors.orange50 },
    text: { color: Colors.white },
  },
  darkLabelContainer: {
    padding: Metrics.smallMargin,
    paddingBottom: Metrics.doubleBaseMargin,
    borderBottomColor: Colors.purple40,
    borderBottomWidth: 1,
    marginBottom: Metrics.baseMargin,
  },
  darkLabel: { fontFamily: Fonts.type.bold, color: Colors.white },
  groupContainer: {
    margin: Metrics.smallMargin,
    flexDirection: 'row',
    justifyContent: 'space-around',
    alignItems: 'center',
  },
  sectionTitle: {
    ...Fonts.style.h4,
    color: Colors.gray90,
    backgroundColor: Colors.ricePaper,
    padding: Metrics.smallMargin,
    marginTop: Metrics.smallMargin,
    marginHorizontal: Metrics.baseMargin,
    borderWidth: 1,
    borderColor: Colors.red80,
    alignItems: 'center',
    textAlign: 'center',
  },
  spinnerTextStyle: { color: '#FFF' },
  Home: {
    title: { ...Fonts.style.base14SemiBold, marginVertical: 10, marginLeft: 10, color: Colors.orange50 },
    buttonMore: { ...Fonts.style.base12SemiBold, color: Colors.blue50, marginRight: 15 },
  },
  icon: {
    iconBackButton: {
      color: FeatureFlags.plp ? Colors.blue500 : Colors.black700,
      fontSize: 30,
      marginLeft: 10,
    },
  },
  shadow: {
    shadowMediumIOS: {
      backgroundColor: Colors.white,
      shadowColor: Colors.black700,
      shadowOffset: { width: 0, height: 1 },
      shadowOpacity: 0.2,
      shadowRadius: 4,
    },
    shadowMediumAndroid: { elevation: 4 },
    shadowLowAIOS: {
      backgroundColor: Colors.white,
      shadowColor: Colors.black700,
      shadowOffset: { width: 2, height: 5 },
      shadowOpacity: 0.1,
      shadowRadius: 2,
    },
    shadowLowAAndroid: { elevation: 2 },
  },
} as const;
