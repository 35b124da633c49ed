namespace VEM.ContentBuilding.Portraits;

/// <summary>Draws a character's accessories, one for each word in her recipe.</summary>
static class Accessories
{
    static readonly Words<Accessory> accessories = new("accessory")
    {
        ["ribbon"] = new((s, d) => Ornaments.Bow(s.Placed(92, 50, 1, 1, 28), d.Accent, 27, 1.5f)),
        ["hair_cord"] = new((s, d) => Ornaments.Bow(s.Placed(20, 0, 1, 1, -12), d.Accent, 19, 2.4f)),
        ["water_hairpin"] = new(Headwear.WaterPin),
        ["tiara"] = new(Headwear.Tiara),
        ["crown"] = new((s, d) => Headwear.Crown(s.Placed(26, -10, 0.8f, 0.8f, 10), d)),
        ["star_crown"] = new(Headwear.StarCrown, d => Headwear.Temples(d, -1, 1)),
        ["flower_crown"] = new(Headwear.FlowerCrown),
        ["winged_circlet"] = new(Headwear.WingedCirclet),
        ["horned_circlet"] = new(Headwear.Circlet, d => Headwear.Horns(d, d.Main, 1.1f)),
        ["rose_hairband"] = new(Headwear.RoseBand, d => Headwear.Temples(d, 1)),
        ["headband"] = new(Parts: Headwear.Headband),
        ["twisted_band"] = new(Headwear.TwistedBand),
        ["ember_crown"] = new(Parts: Headwear.EmberCrown),
        ["wheat_crown"] = new(Parts: Headwear.WheatCrown),
        ["headphones"] = new(Headwear.Headphones),
        ["goggles"] = new(Headwear.Goggles),
        ["mini_hat"] = new(Hats.MiniHat),
        ["mortarboard"] = new(Hats.Mortarboard),
        ["beret"] = new(Hats.Beret),
        ["baker_cap"] = new(Hats.BakerCap),
        ["news_cap"] = new(Hats.NewsCap),
        ["winged_cap"] = new(WingedCap),
        ["witch_hat"] = new(Parts: Hats.Witch),
        ["tricorne"] = new(Parts: Hats.Tricorne),
        ["night_cap"] = new(Parts: Hats.NightCap),
        ["veil"] = new(Parts: d => Hats.Veil(d, 470, 150)),
        ["small_veil"] = new(Parts: d => Hats.Veil(d, 250, 118)),
        ["fox_mask"] = new((s, d) => Headwear.FoxMask(s.Placed(-78, 24, 1, 1, -24), d)),
        ["oni_mask"] = new((s, d) => Headwear.OniMask(s.Placed(-78, 30, 1, 1, -22), d)),
        ["glasses"] = new(Parts: d => Glasses.Draw(d, isHalf: false)),
        ["half_glasses"] = new(Parts: d => Glasses.Draw(d, isHalf: true)),
        ["halo"] = new(Parts: Wings.Halo),
        ["fox_ears"] = new(Parts: Beasts.FoxEars),
        ["rabbit_ears"] = new(Parts: Beasts.RabbitEars),
        ["raccoon_ears"] = new(Parts: Beasts.RaccoonEars),
        ["raccoon_tail"] = new(Parts: Beasts.RaccoonTail),
        ["fox_tail"] = new(Parts: Beasts.FoxTail),
        ["dragon_tail"] = new(Parts: Beasts.DragonTail),
        ["dragon_horns"] = new(Parts: d => Headwear.Horns(d, d.Metal, 1)),
        ["small_wings"] = new(Parts: d => Wings.Feathered(d, 0.62f)),
        ["large_wings"] = new(Parts: d => Wings.Feathered(d, 1.15f)),
        ["moth_wings"] = new(Parts: Wings.Moth),
        ["fairy_wings"] = new(Parts: Wings.Fairy),
        ["dragon_wings"] = new(Parts: Wings.Dragon),
        ["page_wings"] = new(Parts: Wings.Pages),
        ["backpack"] = new(Parts: Wings.Backpack),
        ["compass_rose"] = new(Parts: Regalia.CompassRose),
        ["armillary"] = new(Parts: Regalia.Armillary),
        ["stall"] = new(Parts: Regalia.Stall),
        ["news_bag"] = new(Parts: Luggage.NewsBag),
        ["sparrows"] = new(Parts: Luggage.Sparrows),
        ["carillon"] = new(Parts: Luggage.Carillon),
    };

    /// <param name="Front">Draws what is in front of the hair.</param>
    /// <param name="Parts">Draws what lies on other layers, before that.</param>
    sealed record Accessory(Action<Sheet, Draft>? Front = null, Action<Draft>? Parts = null);

    public static void Draw(Draft d)
    {
        foreach (string word in d.Who.Accessories)
        {
            Accessory accessory = accessories[word];
            accessory.Parts?.Invoke(d);
            if (accessory.Front is { } front)
                d.Figure.Draw(new("hat", "head", word), s => front(s, d));
        }
    }

    static void WingedCap(Sheet s, Draft d)
    {
        Headwear.SideWings(s, d);
        Hats.NewsCap(s, d);
    }
}
