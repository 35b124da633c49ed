namespace VEM.Character;

/// <summary>What the roster and the detail pages share: which of them shows, who is chosen, and where the roster stood.</summary>
public sealed class CharaRootModel : CharaSelection, IDetailHost
{
    public const float Top = 1;

    readonly Dictionary<UnitType, CharaSubPresenterType> lastPages = new()
    {
        [UnitType.Chara] = CharaSubPresenterType.Detail,
        [UnitType.Sister] = CharaSubPresenterType.SisterDetail,
    };

    /// <summary>Setting it changes the sub-screen.</summary>
    public ReactiveProperty<CharaSubPresenterType> Type { get; } = new(CharaSubPresenterType.List);

    /// <summary>Where the roster opens next, from 1 at the top to 0.</summary>
    public float VerticleNormalizedPosition { get; set; } = Top;

    /// <summary>The page that a tap on a card opens: the one last used for her kind.</summary>
    public CharaSubPresenterType GetBeforePresenterType() => lastPages[UnitType];

    public void OpenPage(CharaDetailTabType tab) => Type.Value = CharaSubPresenterType.Detail + (int)tab;

    public void LeaveDetail()
    {
        lastPages[UnitType] = Type.Value;
        Type.Value = CharaSubPresenterType.List;
    }

    /// <summary>Takes up the scene where a way back has left it; any other entry opens the roster.</summary>
    public void Restore(IPresenterElementsModel? entry)
    {
        if (entry is UnitListPresenterElementsModel list)
            (UnitType, VerticleNormalizedPosition) = list;
        if (entry is not PreparetionTopPresenterElementsModel { Type: (int)CharaSubPresenterType.Detail } page)
            return;
        if (page is PreparetionDetailPresenterElementsModel detail)
            (UnitType, VerticleNormalizedPosition) = (detail.UnitType, detail.VerticleNormalizedPosition);
        SetUnitIdValue(page.CharaId);
        (SelectCharaUnitIds, SelectCharaSisterIds) = (page.IdList, page.SisterIdList);
        Type.Value = GetBeforePresenterType() + (UnitType == UnitType.Chara ? page.TabId : 0);
    }

    public override TextType GetCharaDetailScreenNameType() =>
        Type.Value switch
        {
            CharaSubPresenterType.List => UnitType == UnitType.Chara ? TextType.CHARA_LIST : TextType.SISTER_LIST,
            CharaSubPresenterType.Detail => TextType.CHARA_STATUS,
            CharaSubPresenterType.StrengthenChara => TextType.STRENGTHEN,
            CharaSubPresenterType.ExSkill => TextType.EX_STRENGTHEN,
            CharaSubPresenterType.LimitRelease => TextType.LIMIT_RELEASE,
            CharaSubPresenterType.LimitBreak => TextType.LIMIT_BREAK,
            CharaSubPresenterType.Equip => TextType.EQUIP,
            CharaSubPresenterType.Love => TextType.LOVE,
            CharaSubPresenterType.SisterDetail => TextType.SISTER_STATUS,
            _ => TextType.NONE,
        };
}
