namespace VEM.Rules.Battle;

/// <summary>A set of values of one trait as a bit mask. The lowest bit stands for the value 1.</summary>
static class TraitMask
{
    public static int Width(Trait trait) =>
        trait switch
        {
            Trait.Attribute or Trait.Role => 5,
            Trait.Affiliation => 8,
            Trait.MainAttribute => 9,
            _ => 3,
        };

    public static IEnumerable<int> Values(Trait trait, int mask) =>
        Enumerable.Range(1, Width(trait)).Where(value => IntegerMath.HasBit(mask, value - 1));
}
