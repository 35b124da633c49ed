namespace VEM.ContentBuilding.Portraits;

/// <summary>How the parts of a figure take part in the light on it.</summary>
static class Surfaces
{
    static readonly SKColor sun = SKColor.Parse("#fff0d2");

    public static void Light(Draft draft)
    {
        SKColor hue = Dye.Hue(draft.Hair.Tone.Base);
        var cloth = new Surface(SKColor.Parse("#9a84cc")) { Sun = sun, IsBody = true };
        var skin = new Surface(SKColor.Parse("#e8967f")) { Sun = sun, IsBody = true };
        // On hair the light takes its colour, which white light would grey.
        var hair = new Surface(Tone.Mix(SKColor.Parse("#b890b4"), hue, 0.42f)) { Sun = Tone.Mix(sun, hue, 0.6f), IsBody = true };
        Surface arm = new(Sleeves.BareFrom(draft) < 1 ? SKColor.Parse("#e0988e") : cloth.Shade)
        {
            ShadeOnSkin = SKColor.Parse("#e0988e"),
            Sun = sun,
            Swings = true,
        };
        Lighting.Apply(draft.Figure, part => part.Place.Layer switch
            {
                "face" or "body" => skin,
                "arm_r_back" or "arm_l_back" => arm,
                "arm_r" or "arm_l" or "arm_r_over" or "arm_l_over" => arm with { TakesShadowAlong = true },
                "hair_front" => hair,
                // They are too far behind the arms for their shadow.
                "hair_back" or "hair_tails" or "hair_over" or "hair_sides" => hair with { IsBody = false },
                "wings" or "tail" or "cape_back" or "hat_back" => cloth with { IsBody = false },
                // What lies on the skin stays bright, and so does what the hands hold.
                "cheeks" or "mouth" or "eye_l" or "eye_r" or "tear" or "brows" or "glasses" => null,
                "weapon_back" or "weapon_held" or "weapon" or "weapon_over" or "hands" => null,
                _ => cloth,
            });
    }
}
