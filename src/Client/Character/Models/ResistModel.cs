namespace VEM.Character;

/// <summary>The resistance of a character or an enemy to each ailment.</summary>
public sealed record ResistModel(
    int Poison = 0,
    int Paralysis = 0,
    int Confusion = 0,
    int Atrophy = 0,
    int Seal = 0,
    int Burn = 0,
    int Frostbite = 0
)
{
    public static ResistModel Of(UnitResistData? data) =>
        data is null ? new() : new(data.poison, data.paralysis, data.confusion, data.atrophy, data.seal, data.burn, data.flostbite);
}
