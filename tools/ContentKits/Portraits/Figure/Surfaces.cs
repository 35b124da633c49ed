namespace VEM.ContentBuilding.Portraits;

/// <summary>How the parts of a person look in the light, by their layers.</summary>
static class Surfaces
{
    /// <summary>The radius round a shoulder in which the arm has no edge of light. An edge would separate it from the body.</summary>
    const float Joint = 34;

    static readonly SKColor sun = SKColor.Parse("#fff0d2"),
        moon = SKColor.Parse("#7d78ff"),
        rose = SKColor.Parse("#ecaac0"),
        amber = SKColor.Parse("#f5d0a6"),
        lagoon = SKColor.Parse("#a2c6e0");

    /// <summary>
    /// Gold and white, which would get brown and grey in the shade of other cloth. White comes last, because cream is a little golden, and in
    /// the shade of gold it would look stained.
    /// </summary>
    static readonly OwnShade[] clean =
    [
        new(SKColor.Parse("#f4d9ae"), [5, 5, -5, -4.7f]),
        new(SKColor.Parse("#ece9f8"), [1.2f, 2.4f, 2.4f, -4.4f]) { CoversInk = true },
    ];

    static readonly string[] rimmed = ["wings", "tail", "cape", "hat", "hair", "top", "skirt", "arm", "mantle", "weapon", "ears"];

    static readonly Surface cloth =
            Surface.Other with
            {
                Shade = SKColor.Parse("#b09edc"),
                Depth = 0.4f,
                Density = 1,
                Sun = SunOn,
                IsBody = true,
                OwnShades = clean,
            },
        skin = Surface.Skin with { Sun = SunOn, IsBody = true },
        // Long shadows of the fringe would look like wrinkles between the brows.
        face = skin with { Reach = 0.45f },
        sleeve = cloth with { Swings = true },
        bareArm = skin with { Swings = true };

    public static void Light(Draft draft)
    {
        Surface arm = Sleeves.BareFrom(draft) < 1 ? bareArm : sleeve;
        Surface hair = cloth with { Shade = ShadeOn(draft.Hair.Tone.Base), OwnShades = [], Depth = 0.35f, Density = 0.85f };
        Lighting.Apply(
            draft.Figure,
            // A lock that stands up is too thin for a shadow on the ears behind it, where it would look like a stripe of their fur.
            part => part.Place.Slot == HairArtist.Ahoge ? hair with { Swings = true } : Of(part.Place.Layer, arm, hair)
        );
    }

    /// <summary>Lights a person in the colour of an attribute on the side of the attack, and shades the other side.</summary>
    /// <param name="way">The direction of the attack: 1 is to the right, and -1 to the left.</param>
    public static void LightEdges(Figure figure, AttributeColors colors, int way)
    {
        SKPoint[] shoulders = [.. figure.Bones.Where(bone => bone.Name is "arm_r" or "arm_l").Select(bone => bone.At)];
        var rim = new RimLight(way, colors.Light.Alpha(0.6f), Tone.Mix(colors.Deep, Tone.Ink, 0.5f).Alpha(0.2f));
        for (int i = 0; i < figure.Parts.Count; i++)
        {
            FigurePart part = figure.Parts[i];
            if (!rimmed.Any(part.Place.Layer.StartsWith))
                continue;
            SKPicture picture = part.Place.Layer.StartsWith("arm") ? rim.OnThin(part, WholeArm(part), shoulders, Joint) : rim.On(part);
            figure.Repaint(i, part with { Picture = picture });
        }

        // What lies in front of a collar is cut from the arm behind it.
        FigurePart WholeArm(FigurePart part) =>
            part.Place.Layer.EndsWith("_front")
                ? figure.Parts.First(other => other.Place.Layer == part.Place.Bone && other.Place.Variant == part.Place.Variant)
                : part;
    }

    /// <summary>
    /// Returns the colour of the sun's light on a part, mixed with the part's own. On black parts it is violet, because sunlight would make
    /// them grey.
    /// </summary>
    static SKColor SunOn(SKColor part)
    {
        SKColor hue = Dye.Hue(part);
        float full = 1 - Math.Min(hue.Red, Math.Min(hue.Green, hue.Blue)) / 255f,
            night = Math.Clamp(1 - Math.Max(part.Red, Math.Max(part.Green, part.Blue)) / 120f, 0, 1);
        return Tone.Mix(Tone.Mix(sun, moon, night), hue, full * 0.65f);
    }

    /// <summary>The shade on hair: in a violet one, blonde would get grey, pink brown, and teal violet.</summary>
    static SKColor ShadeOn(SKColor hair)
    {
        float red = Math.Clamp((hair.Red - Math.Max(hair.Green, hair.Blue)) / 60f, 0, 1),
            yellow = Math.Clamp((hair.Green - hair.Blue) / 50f, 0, 1),
            teal = Math.Clamp((hair.Green - hair.Red) / 60f, 0, 1);
        return Tone.Mix(Tone.Mix(Tone.Mix(cloth.Shade, rose, red), amber, yellow), lagoon, teal);
    }

    static Surface? Of(string layer, Surface arm, Surface hair) =>
        layer switch
        {
            "face" => face,
            "body" => skin,
            "arm_r_back" or "arm_l_back" => arm,
            "arm_r" or "arm_l" or "arm_r_front" or "arm_l_front" => arm with { TakesShadowAlong = true },
            "arm_r_beside" or "arm_l_beside" or "arm_r_over" or "arm_l_over" => arm with { TakesShadowAlong = true },
            // These are too far behind the arms for their shadow.
            "hair_back" or "hair_tails" or "hair_over" or "hair_sides" => hair with { IsBody = false },
            "hair_front" or "hair_temples" => hair with { Reach = 0.5f },
            "wings" or "tail" or "cape_back" or "hat_back" => cloth with { IsBody = false },
            // What lies on the skin stays bright, and so does what the hands hold.
            "cheeks" or "mouth" or "eye_l" or "eye_r" or "tear" or "brows" or "glasses" or "lenses" => null,
            "weapon_back" or "weapon_held" or "weapon" or "weapon_over" or "hands" => null,
            _ => cloth,
        };
}
