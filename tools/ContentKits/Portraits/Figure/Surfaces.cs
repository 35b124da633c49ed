namespace VEM.ContentBuilding.Portraits;

/// <summary>The surfaces of a figure's parts, by their layers.</summary>
static class Surfaces
{
    static readonly SKColor sun = SKColor.Parse("#fff0d2"),
        rose = SKColor.Parse("#ecaac0"),
        amber = SKColor.Parse("#f5d0a6");

    static readonly Surface cloth =
            Surface.Other with
            {
                Shade = SKColor.Parse("#9a86d4"),
                Density = 1,
                Sun = sun,
                IsBody = true,
                StaysClean = true,
            },
        skin = Surface.Skin with { Sun = sun, IsBody = true },
        sleeve = cloth with { Swings = true },
        bareArm = skin with { Swings = true };

    public static void Light(Draft draft)
    {
        Surface arm = Sleeves.BareFrom(draft) < 1 ? bareArm : sleeve;
        Surface hair = cloth with { Shade = ShadeOn(draft.Hair.Tone.Base), StaysClean = false, Depth = 0.45f };
        Lighting.Apply(
            draft.Figure,
            // A lock that stands up is too thin for a shadow on the ears behind it, where it would look like a stripe of their fur.
            part => part.Place.Slot == HairArtist.Ahoge ? hair with { Swings = true } : Of(part.Place.Layer, arm, hair)
        );
    }

    /// <summary>The shade on hair: in a violet one, blonde would get grey, and pink brown.</summary>
    static SKColor ShadeOn(SKColor hair)
    {
        float red = Math.Clamp((hair.Red - Math.Max(hair.Green, hair.Blue)) / 60f, 0, 1),
            yellow = Math.Clamp((hair.Green - hair.Blue) / 50f, 0, 1);
        return Tone.Mix(Tone.Mix(cloth.Shade, rose, red), amber, yellow);
    }

    static Surface? Of(string layer, Surface arm, Surface hair) =>
        layer switch
        {
            "face" or "body" => skin,
            "arm_r_back" or "arm_l_back" => arm,
            "arm_r" or "arm_l" or "arm_r_over" or "arm_l_over" => arm with { TakesShadowAlong = true },
            // These are too far behind the arms for their shadow.
            "hair_back" or "hair_tails" or "hair_over" or "hair_sides" => hair with { IsBody = false },
            "hair_front" or "hair_temples" => hair,
            "wings" or "tail" or "cape_back" or "hat_back" => cloth with { IsBody = false },
            // What lies on the skin stays bright, and so does what the hands hold.
            "cheeks" or "mouth" or "eye_l" or "eye_r" or "tear" or "brows" or "glasses" or "lenses" => null,
            "weapon_back" or "weapon_held" or "weapon" or "weapon_over" or "hands" => null,
            _ => cloth,
        };
}
