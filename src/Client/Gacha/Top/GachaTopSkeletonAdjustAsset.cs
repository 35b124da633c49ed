namespace VEM.Gacha;

/// <summary>How the camera goes over a character's frozen cut-in: two pans, then a zoom. Places are those of her figure.</summary>
public sealed record GachaTopSkeletonData
{
    public string CharaId { get; init; } = "0";

    /// <summary>From where and to where.</summary>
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

    /// <summary>At the zoom's beginning and at its end.</summary>
    public float[] cut3_scale { get; init; } = [1.5f, 1];

    /// <summary>The second of her animation at which she stands still.</summary>
    public float freezeTime { get; init; } = 0.2f;
}

/// <param name="saveData">The first entry serves all who have none of their own.</param>
public sealed record GachaTopSkeletonAdjustAsset(GachaTopSkeletonData[] saveData)
{
    public const string AssetPath = "Assets/AssetBundles/GachaCharaAnim/gachaTopAdjustData/GachaTopSkeletonAdjustAsset.asset";

    public GachaTopSkeletonData? GetData(int charaId) =>
        Array.Find(saveData, entry => entry.CharaId == $"{charaId}") ?? saveData.FirstOrDefault();
}
