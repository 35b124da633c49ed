namespace VEM.Assets;

/// <summary>The tables with the adjustments of portraits: one for the character detail, and one for all other screens.</summary>
public enum eScene
{
    Common = 0,
    CharaDetail = 1,
}

/// <summary>Moves, scales and rotates a portrait as the table says for its character. It starts from the values in the template.</summary>
public sealed class SkeletonAdjust : Component
{
    const string Table = "Assets/AssetBundles/Characters/AdjustData/PortraitAdjust";

    bool m_IsInit;
    IDisposableAsset<SkeletonAdjustAsset>? table;

    public eScene m_Scene { get; set; }
    public Vector3 DefaultPosition { get; private set; }
    public Vector3 DefaultRotation { get; private set; }
    public Vector3 DefaultScale { get; private set; }
    public string? CharacterId { get; private set; }

    /// <param name="info">The adjustment to use if <paramref name="isAdv"/> is set: stories have their own.</param>
    public async Task AdjustSetUp(string? charaId, AdjustData? info, bool isAdv)
    {
        if (!m_IsInit)
        {
            DefaultPosition = Place.LocalPosition;
            DefaultRotation = Place.LocalAngles;
            DefaultScale = Place.LocalScale;
            m_IsInit = true;
        }
        CharacterId = charaId;
        if (isAdv && info is null)
        {
            VEMDebug.Log(" --- data null error --- ");
            return;
        }
        AdjustData? record = isAdv ? info : await Find(charaId);
        // Another character may have been set while the table was loaded.
        if (CharacterId == charaId && !IsDestroyed)
            Apply(record ?? AdjustData.None);
    }

    async Task<AdjustData?> Find(string? charaId)
    {
        if (table is null)
        {
            IDisposableAsset<SkeletonAdjustAsset>? loaded = await AssetWrapper<SkeletonAdjustAsset>.Load(
                m_Scene == eScene.Common ? $"{Table}.asset" : $"{Table}_{m_Scene}.asset"
            );
            if (IsDestroyed || table is not null)
                loaded?.Dispose();
            else
                table = loaded;
        }
        return table?.Value.saveData.FirstOrDefault(record => record.m_CharacterId == charaId);
    }

    void Apply(AdjustData record)
    {
        Place.LocalPosition = DefaultPosition + new Vector3(record.m_OffsetPosition[0], record.m_OffsetPosition[1], 0);
        Place.LocalScale = DefaultScale * record.m_OffsetScale;
        Place.LocalAngles = record == AdjustData.None ? DefaultRotation : new Vector3(0, 0, DefaultRotation.Z + record.m_OffsetRotate);
    }

    public override void Dispose() => table?.Dispose();
}
