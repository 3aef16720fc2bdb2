import { Montserrat_300Light } from '@expo-google-fonts/montserrat/300Light';
import { Montserrat_400Regular } from '@expo-google-fonts/montserrat/400Regular';
import { Montserrat_400Regular_Italic } from '@expo-google-fonts/montserrat/400Regular_Italic';
import { Montserrat_500Medium } from '@expo-google-fonts/montserrat/500Medium';
import { Montserrat_600SemiBold } from '@expo-google-fonts/montserrat/600SemiBold';
import { Montserrat_700Bold } from '@expo-google-fonts/montserrat/700Bold';
import { Outfit_400Regular } from '@expo-google-fonts/outfit/400Regular';
import { Outfit_500Medium } from '@expo-google-fonts/outfit/500Medium';
import { Outfit_700Bold } from '@expo-google-fonts/outfit/700Bold';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { flagFont } from './flagFont';

/** The file behind each family name. All are under open licences. */
export const fontFiles = {
  montserrat_light: Montserrat_300Light,
  montserrat_regular: Montserrat_400Regular,
  montserrat_italic: Montserrat_400Regular_Italic,
  montserrat_medium: Montserrat_500Medium,
  montserrat_semibold: Montserrat_600SemiBold,
  montserrat_bold: Montserrat_700Bold,
  ProductSans: Outfit_400Regular,
  'ProductSans-Regular': Outfit_400Regular,
  'ProductSans-Bold': Outfit_700Bold,
  'Calibre-Medium': Outfit_500Medium,
  ...MaterialIcons.font,
  ...flagFont,
};
