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
        ["star_crown"] = new(Headwear.StarCrown, d => Headwear.Temples(d, -1, 1)) { Spot = Spot.Brow },
        ["flower_crown"] = new(Headwear.FlowerCrown),
        ["winged_circlet"] = new(Headwear.WingedCirclet),
        ["horned_circlet"] = new(Headwear.Circlet, d => Headwear.Horns(d, d.Main, 1.1f)) { Spot = Spot.Horns },
        ["rose_hairband"] = new(Headwear.RoseBand, d => Headwear.Temples(d, 1)) { Spot = Spot.Brow },
        ["headband"] = new(Parts: Headwear.Headband) { Spot = Spot.Brow },
        ["twisted_band"] = new(Headwear.TwistedBand),
        ["ember_crown"] = new(Parts: Headwear.EmberCrown),
        ["wheat_crown"] = new(Parts: Headwear.WheatCrown),
        ["headphones"] = new(Headwear.Headphones),
        ["goggles"] = new(Headwear.Goggles),
        ["mini_hat"] = new(Hats.MiniHat) { Spot = Spot.Hat },
        ["mortarboard"] = new(Hats.Mortarboard) { Spot = Spot.Hat },
        ["beret"] = new(Hats.Beret) { Spot = Spot.Hat },
        ["baker_cap"] = new(Hats.BakerCap) { Spot = Spot.Hat },
        ["news_cap"] = new(Hats.NewsCap) { Spot = Spot.Hat },
        ["winged_cap"] = new(WingedCap) { Spot = Spot.Hat },
        ["witch_hat"] = new(Parts: Hats.Witch) { Spot = Spot.Hat },
        ["tricorne"] = new(Parts: Hats.Tricorne) { Spot = Spot.Hat },
        ["night_cap"] = new(Parts: Hats.NightCap) { Spot = Spot.Hat },
        ["veil"] = new(Parts: d => Hats.Veil(d, 470, 150)) { Spot = Spot.Veil },
        ["small_veil"] = new(Parts: d => Hats.Veil(d, 250, 118)) { Spot = Spot.Veil },
        ["fox_mask"] = new((s, d) => Headwear.FoxMask(s.Placed(-78, 24, 1, 1, -24), d)),
        ["oni_mask"] = new((s, d) => Headwear.OniMask(s.Placed(-78, 30, 1, 1, -22), d)),
        ["glasses"] = new(Parts: d => Glasses.Draw(d, isHalf: false)) { Spot = Spot.Eyes },
        ["half_glasses"] = new(Parts: d => Glasses.Draw(d, isHalf: true)) { Spot = Spot.Eyes },
        ["halo"] = new(Parts: Wings.Halo),
        ["fox_ears"] = new(Parts: Beasts.FoxEars) { Spot = Spot.Ears },
        ["rabbit_ears"] = new(Parts: Beasts.RabbitEars) { Spot = Spot.Ears },
        ["raccoon_ears"] = new(Parts: Beasts.RaccoonEars) { Spot = Spot.Ears },
        ["raccoon_tail"] = new(Parts: Beasts.RaccoonTail) { Spot = Spot.Tail },
        ["fox_tail"] = new(Parts: Beasts.FoxTail) { Spot = Spot.Tail },
        ["dragon_tail"] = new(Parts: Beasts.DragonTail) { Spot = Spot.Tail },
        ["dragon_horns"] = new(Parts: d => Headwear.Horns(d, d.Metal, 1)) { Spot = Spot.Horns },
        ["small_wings"] = new(Parts: d => Wings.Feathered(d, 0.62f)) { Spot = Spot.Wings },
        ["large_wings"] = new(Parts: d => Wings.Feathered(d, 1.15f)) { Spot = Spot.Wings },
        ["moth_wings"] = new(Parts: Wings.Moth) { Spot = Spot.Wings },
        ["fairy_wings"] = new(Parts: Wings.Fairy) { Spot = Spot.Wings },
        ["dragon_wings"] = new(Parts: Wings.Dragon) { Spot = Spot.Wings },
        ["page_wings"] = new(Parts: Wings.Pages) { Spot = Spot.Wings },
        ["backpack"] = new(Parts: Wings.Backpack),
        ["compass_rose"] = new(Parts: Regalia.CompassRose),
        ["armillary"] = new(Parts: Regalia.Armillary),
        ["stall"] = new(Parts: Regalia.Stall),
        ["news_bag"] = new(Parts: Luggage.NewsBag),
        ["sparrows"] = new(Parts: Luggage.Sparrows),
        ["carillon"] = new(Parts: Luggage.Carillon),
    };

    /// <summary>Places of which each has room for one accessory.</summary>
    enum Spot
    {
        Brow,
        Ears,
        Eyes,
        Hat,
        Horns,
        Tail,
        Veil,
        Wings,
    }

    /// <param name="Front">Draws what is in front of the hair.</param>
    /// <param name="Parts">Draws what lies on other layers, before that.</param>
    sealed record Accessory(Action<Sheet, Draft>? Front = null, Action<Draft>? Parts = null)
    {
        /// <summary>The place that it takes up. Null if it goes with all others.</summary>
        public Spot? Spot { get; init; }
    }

    public static IEnumerable<string> Names => accessories.Names;

    /// <summary>Returns whether a character wears the ears of an animal.</summary>
    public static bool HaveEars(CharacterRecipe who) => who.Accessories.Any(word => accessories[word].Spot == Spot.Ears);

    public static void Draw(Draft d)
    {
        var worn = new Dictionary<Spot, string>();
        foreach (string word in d.Who.Accessories)
        {
            Accessory accessory = accessories[word];
            if (accessory.Spot is { } spot && !worn.TryAdd(spot, word))
                throw new InvalidDataException($"The accessories '{worn[spot]}' and '{word}' don't go together.");
            accessory.Parts?.Invoke(d);
            if (accessory.Front is { } front)
                d.OnHead(new("hat", "head", word), s => front(s, d));
        }
    }

    static void WingedCap(Sheet s, Draft d)
    {
        Headwear.SideWings(s, d);
        Hats.NewsCap(s, d);
    }
}
