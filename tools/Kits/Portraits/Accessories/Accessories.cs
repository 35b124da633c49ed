/*
 * Draws what a character wears or carries beside her dress, by sending each word of her recipe
 * through one large switch. Many pieces for the head go through Front, which opens a sheet on the
 * figure and hands it to a drawing method. Others, such as wings, tails and bags, get the whole
 * draft and choose their own places on the figure. Several words share one method and differ only
 * in the numbers or tones passed to it. A word without a case ends the drawing with an exception.
 */
namespace VEM.ContentBuilding.Portraits;

/// <summary>Draws a character's accessories, one for each word in her recipe.</summary>
static class Accessories
{
    /// <summary>
    /// Draws in the order of the recipe. An empty list draws nothing, and a word that stands there
    /// twice is drawn twice.
    /// </summary>
    public static void Draw(Draft d)
    {
        foreach (string word in d.Who.Accessories)
            Draw(d, word);
    }

    static void Draw(Draft d, string word)
    {
        switch (word)
        {
            case "ribbon":
                // The ribbon and the hair cord are the same bow: the ribbon is larger, 27 against
                // 19, and the two sit at different places with opposite tilts, 28 and -12.
                Front(d, word, s => Ornaments.Bow(s.Placed(92, 50, 1, 1, 28), d.Accent, 27, 1.5f));
                break;
            case "hair_cord":
                Front(d, word, s => Ornaments.Bow(s.Placed(20, 0, 1, 1, -12), d.Accent, 19, 2.4f));
                break;
            case "water_hairpin":
                Front(d, word, s => Headwear.WaterPin(s, d));
                break;
            case "star_pins":
                Front(d, word, s => Headwear.StarPins(s, d));
                break;
            case "tiara":
                Front(d, word, s => Headwear.Tiara(s, d));
                break;
            case "crown":
                // The crown is the same kind of headwear as the tiara above, but is moved aside,
                // shrunk to 0.8 and tilted before it is drawn.
                Front(d, word, s => Headwear.Crown(s.Placed(26, -10, 0.8f, 0.8f, 10), d));
                break;
            case "star_crown":
                Front(d, word, s => Headwear.StarCrown(s, d));
                break;
            case "flower_crown":
                Front(d, word, s => Headwear.FlowerCrown(s, d));
                break;
            case "winged_circlet":
                Front(d, word, s => Headwear.WingedCirclet(s, d));
                break;
            case "horned_circlet":
                // Horns takes the draft and not a sheet, so it can't be called inside Front. The
                // dragon's horns below come from the same method, in metal and at size 1 instead
                // of the main tone and 1.1.
                Headwear.Horns(d, d.Main, 1.1f);
                Front(d, word, s => Headwear.Circlet(s, d));
                break;
            case "rose_hairband":
                Front(d, word, s => Headwear.RoseBand(s, d));
                break;
            case "headband":
                Headwear.Headband(d);
                break;
            case "twisted_band":
                Front(d, word, s => Headwear.TwistedBand(s, d));
                break;
            case "ember_crown":
                Headwear.EmberCrown(d);
                break;
            case "wheat_crown":
                Headwear.WheatCrown(d);
                break;
            case "headphones":
                Front(d, word, s => Headwear.Headphones(s, d));
                break;
            case "goggles":
                Front(d, word, s => Headwear.Goggles(s, d));
                break;
            case "mini_hat":
                Front(d, word, s => Hats.MiniHat(s, d));
                break;
            case "mortarboard":
                Front(d, word, s => Hats.Mortarboard(s, d));
                break;
            case "beret":
                Front(d, word, s => Hats.Beret(s, d));
                break;
            case "baker_cap":
                Front(d, word, s => Hats.BakerCap(s, d));
                break;
            case "news_cap":
                Front(d, word, s => Hats.NewsCap(s, d));
                break;
            case "winged_cap":
                Front(d, word, s =>
                {
                    // The wings come first so that the cap covers them where they meet. Both are
                    // drawn in one call of Front, and so belong to one piece under one name.
                    Headwear.SideWings(s, d);
                    Hats.NewsCap(s, d);
                });
                break;
            case "witch_hat":
                Hats.Witch(d);
                break;
            case "tricorne":
                Hats.Tricorne(d);
                break;
            case "night_cap":
                Hats.NightCap(d);
                break;
            case "veil":
                // Both veils come from one method; the small one passes 250 and 118 where this one
                // passes 470 and 150.
                Hats.Veil(d, 470, 150);
                break;
            case "small_veil":
                Hats.Veil(d, 250, 118);
                break;
            case "fox_mask":
                // Both masks are set 78 units off the sheet's middle and tilted, so they sit at
                // the side of the head and don't cover the face.
                Front(d, word, s => Headwear.FoxMask(s.Placed(-78, 24, 1, 1, -24), d));
                break;
            case "oni_mask":
                Front(d, word, s => Headwear.OniMask(s.Placed(-78, 30, 1, 1, -22), d));
                break;
            case "glasses":
                // Glasses belong to the face, so they use OnHead with "face_near" instead of
                // Front. Full and half glasses differ only in the flag and in the word they are
                // filed under.
                d.OnHead(new("glasses", "face_near", word), s => Headwear.Glasses(s, d, half: false));
                break;
            case "half_glasses":
                d.OnHead(new("glasses", "face_near", word), s => Headwear.Glasses(s, d, half: true));
                break;
            case "halo":
                Wings.Halo(d);
                break;
            case "fox_ears":
                Beasts.FoxEars(d);
                break;
            case "rabbit_ears":
                Beasts.RabbitEars(d);
                break;
            case "raccoon_ears":
                Beasts.RaccoonEars(d);
                break;
            case "raccoon_tail":
                Beasts.RaccoonTail(d);
                break;
            case "fox_tail":
                Beasts.FoxTail(d);
                break;
            case "dragon_tail":
                Beasts.DragonTail(d);
                break;
            case "dragon_horns":
                Headwear.Horns(d, d.Metal, 1);
                break;
            case "small_wings":
                // The small and the large wings are one drawing at the sizes 0.62 and 1.15, so a
                // change to Feathered shows in both.
                Wings.Feathered(d, 0.62f);
                break;
            case "large_wings":
                Wings.Feathered(d, 1.15f);
                break;
            case "moth_wings":
                Wings.Moth(d);
                break;
            case "fairy_wings":
                Wings.Fairy(d);
                break;
            case "dragon_wings":
                Wings.Dragon(d);
                break;
            case "page_wings":
                Wings.Pages(d);
                break;
            case "backpack":
                Wings.Backpack(d);
                break;
            case "compass_rose":
                Regalia.CompassRose(d);
                break;
            case "armillary":
                Regalia.Armillary(d);
                break;
            case "stall":
                Regalia.Stall(d);
                break;
            case "news_bag":
                Luggage.NewsBag(d);
                break;
            case "sparrows":
                Luggage.Sparrows(d);
                break;
            case "carillon":
                Luggage.Carillon(d);
                break;
            default:
                // A misspelt word fails here instead of giving a picture that lacks a piece. The
                // words after it are not drawn either, and a new accessory needs its own case
                // above.
                throw new InvalidDataException($"No accessory is called '{word}'.");
        }
    }

    /// <summary>
    /// Whatever is drawn through here shares "hat" and "head"; only the name, which is the recipe's
    /// word, tells the pieces apart.
    /// </summary>
    static void Front(Draft d, string name, Action<Sheet> draw) => d.Figure.Draw(new("hat", "head", name), draw);
}
