namespace VEM.Core;

public sealed class EffectData
{
    public int EffectId { get; set; }

    /// <summary>The path of the effect's template in the downloaded assets.</summary>
    public string Path { get; set; } = "";
    public string Name { get; set; } = "";
    public int Index { get; set; }
}

public sealed class ExEffectData
{
    public int UnitId { get; set; }
    public string Ex1 { get; set; } = "";
    public string Ex2 { get; set; } = "";
}

public sealed class SeData
{
    public int Id { get; set; }

    /// <summary>The sound clip's file name.</summary>
    public string Name { get; set; } = "";
}
