namespace VEM.Gacha;

/// <summary>
/// The name plate with a character's names, attribute and stars, followed by the mark for new characters or the pieces received.
/// </summary>
[FromTemplate]
public sealed class GachaGetCharaNameAnim : Component
{
    const string StarSe = "SE_2109";

    static readonly string[] attrSlotName = ["attribute_l", "attribute_l2"];
    static readonly string[] rare2SlotName = ["rare_l_2_1", "rare_l_2", "rare_eff2", "rare_circle2"];
    static readonly string[] rare3SlotName = ["rare_l_3_1", "rare_l_3", "rare_eff3", "rare_circle3"];

    SkeletonGraphic m_SkeletonUi = null!;
    Label m_CharaName = null!;
    Label m_UnitName = null!;
    TimelinePlayer names = null!;
    SpriteView pieceIcon = null!;
    Label pieceCount = null!;
    SceneObject newIcon_object = null!;
    SceneObject piece_objcet = null!;

    public bool IsEnd { get; private set; }

    public async Task LoadAsset(CancellationToken shown) => m_SkeletonUi.Data = await EntranceArt.LoadStaging("new_chara_staging", shown);

    public void StartAnim(GachaEmissionModel result)
    {
        IsEnd = false;
        m_CharaName.Text = result.CharaName;
        m_UnitName.Text = result.UnitName;
        pieceCount.Text = $"{result.ItemCount}";
        pieceIcon.UpdateRender(result.PiecePath).Forget();
        newIcon_object.SetActive(false);
        piece_objcet.SetActive(false);
        Object.SetActive(true);
        TrackEntry? plate = m_SkeletonUi.Restart("ALL_animation");
        if (m_SkeletonUi.Skeleton is { } skeleton)
            Decorate(skeleton, result);
        int seCount = 0;
        plate?.Event += (_, passed) =>
        {
            if (seCount++ < result.Stars && passed.Name == StarSe)
                SoundManager.Instance.PlaySe(StarSe);
            if (passed.Name == "serif")
                SoundManager.Instance.PlayVoice(result.UnitId, $"vo_c{result.UnitId}_0044_2", channel: 0);
        };
        plate.Then(() => IsEnd = true);
    }

    /// <summary>
    /// Shows the names, even if their animation hasn't ended, and the mark for new characters, or the pieces that the player has received for
    /// her. When an entrance is played again later, neither the mark nor the pieces are shown.
    /// </summary>
    public void ActiveIcon(GachaEmissionModel result)
    {
        names.Time = names.Duration;
        newIcon_object.SetActive(result.IsNew);
        piece_objcet.SetActive(!result.IsNew && result.PiecePath is not null);
    }

    public void DisableAnim() => Object.SetActive(false);

    static void Decorate(Skeleton plate, GachaEmissionModel result)
    {
        foreach (string slot in attrSlotName)
            plate.SetAttachment(slot, result.AttrType > 0 ? $"attribute_{result.AttrType:00}_l" : null);
        string[] dark = result.Stars switch
        {
            1 => [.. rare2SlotName, .. rare3SlotName],
            2 => rare3SlotName,
            _ => [],
        };
        foreach (string slot in dark)
            plate.SetAttachment(slot, null);
    }
}
