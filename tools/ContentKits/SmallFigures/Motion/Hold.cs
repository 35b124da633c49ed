namespace VEM.ContentBuilding.SmallFigures;

/// <summary>How a figure holds its arms at rest, in degrees, counter-clockwise. At 0 they hang straight down.</summary>
/// <param name="Weapon">The angle of the weapon; 0 is upright.</param>
/// <param name="Armed">Whether the right hand holds something.</param>
sealed record Hold(float ArmL, float ForeL, float ArmR, float ForeR, float Weapon, bool Armed)
{
    public static Hold Of(CharacterRecipe who)
    {
        (float armL, float foreL) = Poses.Of(who.Pose).Small;
        (float armR, float foreR, float weapon) = who.Weapon switch
        {
            "drop_staff"
            or "moon_staff"
            or "star_lantern"
            or "lance"
            or "spear"
            or "signal_flag"
            or "great_quill"
            or "dividers"
            or "fire_standard"
            or "peel"
            or "hand_bell" => (58, 40, -20),
            "grimoire" => (16, -72, 0),
            "ledger" => (14, -58, 8),
            "microphone" or "bell_wand" => (22, 100, -8),
            "lantern" => (30, 24, 0),
            "claws" or "gauntlets" => (34, 62, 0),
            _ => (26, 12, -142f),
        };
        return new Hold(armL, foreL, armR, foreR, weapon, who.Weapon is not ("claws" or "gauntlets"));
    }
}
