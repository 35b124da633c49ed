namespace VEM.ContentBuilding.Drawing;

/// <summary>What things are made of that have the same colours for everybody.</summary>
public static class Materials
{
    public static Tone Paper { get; } = Dye.Cloth("#fff6e2");

    /// <summary>The cloth of bags.</summary>
    public static Tone Canvas { get; } = Dye.Cloth("#b98a56");

    /// <summary>The dark wood of poles, handles and beams.</summary>
    public static Tone Wood { get; } = Dye.Cloth("#8a5a3c");

    /// <summary>The pale wood of tools and boards.</summary>
    public static Tone PaleWood { get; } = Dye.Cloth("#a8704a");

    public static Tone Steel { get; } = Dye.Metal("#c3cde6");

    /// <summary>The side of a blade that is turned away from the lamp.</summary>
    public static Tone ShadedSteel { get; } = Dye.Metal("#97a5cc");

    /// <summary>The metal of pots and pails.</summary>
    public static Tone Tin { get; } = Dye.Metal("#c9cdcc");

    /// <summary>The leather of belts and straps.</summary>
    public static Tone Leather { get; } = Dye.Leather("#8a5638");

    /// <summary>The dark leather of boots.</summary>
    public static Tone DarkLeather { get; } = Dye.Leather("#6b3f33");
}
