using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>How easily each bad status takes hold: from 1, never, over 3, as usual, to 5.</summary>
public sealed record Resistances(
    int Poison = 3,
    int Paralysis = 3,
    int Confusion = 3,
    int Atrophy = 3,
    int Seal = 3,
    int Burn = 3,
    int Frostbite = 3
)
{
    public UnitResistData AsEntity() =>
        new()
        {
            poison = Poison,
            paralysis = Paralysis,
            confusion = Confusion,
            atrophy = Atrophy,
            seal = Seal,
            burn = Burn,
            flostbite = Frostbite,
        };
}
