namespace VEM.Equipment;

static class SmithySe
{
    public const string LevelUp = "SE_2015";

    /// <summary>The sound of a limit break, an awakening or a resonance.</summary>
    public const string Forge = "SE_2104";
    public const string Tier = "SE_2109";
    public const string BestTier = "SE_2212";
}
