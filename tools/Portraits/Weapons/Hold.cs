namespace VEM.ContentBuilding.Portraits;

/// <summary>How a weapon is carried.</summary>
/// <param name="Pose">The arm's position; none when the weapon sits on the hands as they are.</param>
/// <param name="Degrees">How the weapon leans, clockwise from upright.</param>
/// <param name="Behind">Whether it passes behind the head.</param>
sealed record Hold(string? Pose, float Degrees = 0, bool Behind = false)
{
    public static Hold Of(string weapon) => weapon switch
    {
        "sword" => new("staff", -16),
        "drop_staff" or "moon_staff" or "star_lantern" => new("staff", -4),
        "lance" => new("staff", -5),
        "spear" => new("staff", 5),
        "rapier" => new("staff", -10),
        "bell_wand" or "hand_bell" => new("staff", -14),
        "cutlass" => new("shoulder", -26),
        "wrench" or "greatsword" => new("shoulder", -24, Behind: true),
        "microphone" => new("mic", 38),
        "dagger" => new("guard", -72),
        "grimoire" => new("present"),
        "lantern" => new("carry"),
        "ledger" => new("book"),
        "claws" or "gauntlets" => new(Pose: null),
        _ => throw new InvalidDataException($"No weapon is called '{weapon}'."),
    };
}
