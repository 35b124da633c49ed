/*
 * Holds one resistance per bad status, each Normal unless the caller says otherwise, and turns the
 * set into the protocol's record by casting every enum member to its number.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>The resistance to a bad status. The numbers are the protocol's.</summary>
public enum Resistance
{
    Immune = 1,
    Strong = 2,
    Normal = 3,
    Weak = 4,
    Defenceless = 5,
}

public sealed record Resistances(
    Resistance Poison = Resistance.Normal,
    Resistance Paralysis = Resistance.Normal,
    Resistance Confusion = Resistance.Normal,
    Resistance Atrophy = Resistance.Normal,
    Resistance Seal = Resistance.Normal,
    Resistance Burn = Resistance.Normal,
    Resistance Frostbite = Resistance.Normal
)
{
    public UnitResistData AsEntity() => AsEntity<UnitResistData>();

    /// <summary>
    /// Lets the caller choose a record derived from UnitResistData; fields that such a type adds
    /// keep their defaults. A Weak Poison, for example, becomes poison = 4.
    /// </summary>
    public T AsEntity<T>()
        where T : UnitResistData, new() =>
        new()
        {
            poison = (int)Poison,
            paralysis = (int)Paralysis,
            confusion = (int)Confusion,
            atrophy = (int)Atrophy,
            seal = (int)Seal,
            burn = (int)Burn,
            flostbite = (int)Frostbite,
        };
}
