namespace VEM.Gacha;

/// <summary>How a character's frozen cut-in is moved over the screen: two pans, then a zoom.</summary>
public sealed record GachaTopSkeletonData
{
    public string CharaId { get; init; } = "0";

    /// <summary>The start and the end of the first pan.</summary>
    public float[][] cut1_pos { get; init; } =
    [
        [-845, 100],
        [-600, 100],
    ];
    public float cut1_scale { get; init; } = 1.5f;
    public float[][] cut2_pos { get; init; } =
    [
        [325, 420],
        [325, 250],
    ];
    public float cut2_scale { get; init; } = 1.5f;
    public float[] cut3_pos { get; init; } = [0, 0];

    /// <summary>The scale at the start and at the end of the zoom.</summary>
    public float[] cut3_scale { get; init; } = [1.5f, 1];

    /// <summary>The time at which the cut-in's animation is frozen, in seconds.</summary>
    public float freezeTime { get; init; } = 0.2f;
}

/// <param name="saveData">One entry for each character. The first one is also used for characters without an entry.</param>
public sealed record GachaTopSkeletonAdjustAsset(GachaTopSkeletonData[] saveData)
{
    public const string AssetPath = "Assets/AssetBundles/GachaCharaAnim/gachaTopAdjustData/GachaTopSkeletonAdjustAsset.asset";

    public GachaTopSkeletonData? GetData(int charaId) =>
        Array.Find(saveData, entry => entry.CharaId == $"{charaId}") ?? saveData.FirstOrDefault();
}
