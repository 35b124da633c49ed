namespace VEM.ContentBuilding.Portraits;

/// <summary>How a weapon is held.</summary>
/// <param name="Pose">The pose of the arm; null if the weapon is worn on the hands.</param>
/// <param name="Degrees">How the weapon leans, clockwise from upright.</param>
/// <param name="Layer">The layer on which it is drawn, usually in front of the body.</param>
/// <param name="Grip">Whether the hand closes around it.</param>
sealed record Hold(string? Pose, float Degrees = 0, string Layer = "weapon", bool Grip = true)
{
    public static Hold Of(string weapon) =>
        weapon switch
        {
            "sword" => new("staff", -16),
            "drop_staff" or "star_lantern" => new("staff", -4),
            "moon_staff" => new("staff", -13),
            "lance" or "fire_standard" => new("staff", -5),
            "spear" => new("staff", 5),
            "rapier" or "peel" => new("staff", -10),
            "dawn_paper" => new("staff", -18),
            "bell_wand" or "hand_bell" => new("staff", -14),
            "signal_flag" or "dividers" => new("staff", -10),
            "great_quill" => new("staff", -8),
            "cutlass" => new("shoulder", -26),
            "wrench" or "greatsword" or "great_bell" => new("shoulder", -24, "weapon_back"),
            "microphone" => new("mic", 34, "weapon_over"),
            "dagger" => new("guard", -72),
            "grimoire" => new("present", Grip: false),
            "lantern" => new("carry"),
            "ledger" => new("book", Layer: "weapon_held", Grip: false),
            "claws" or "gauntlets" => new(Pose: null),
            _ => throw new InvalidDataException($"No weapon is called '{weapon}'."),
        };
}
