namespace VEM.Character;

/// <summary>
/// What the roster and the detail pages share: the current sub-screen, the chosen character or sister, and the roster's scroll position.
/// </summary>
public sealed class CharaRootModel : CharaSelection, IDetailHost
{
    public const float Top = 1;

    readonly Dictionary<UnitType, CharaSubPresenterType> lastPages = new()
    {
        [UnitType.Chara] = CharaSubPresenterType.Detail,
        [UnitType.Sister] = CharaSubPresenterType.SisterDetail,
    };

    /// <summary>The current sub-screen. Setting it switches to another one.</summary>
    public ReactiveProperty<CharaSubPresenterType> Type { get; } = new(CharaSubPresenterType.List);

    /// <summary>The scroll position at which the roster opens next, from 1 at the top to 0 at the bottom.</summary>
    public float VerticleNormalizedPosition { get; set; } = Top;

    /// <summary>
    /// Returns the detail page that opens when the player taps a card: the one that was used last for characters, or for sisters.
    /// </summary>
    public CharaSubPresenterType GetBeforePresenterType() => lastPages[UnitType];

    public void OpenPage(CharaDetailTabType tab) => Type.Value = CharaSubPresenterType.Detail + (int)tab;

    public void LeaveDetail()
    {
        lastPages[UnitType] = Type.Value;
        Type.Value = CharaSubPresenterType.List;
    }

    public HistoryModel WayBackToDetail(ActionPresenter detail) =>
        new(
            Presenter.Chara,
            new PreparetionDetailPresenterElementsModel(
                (int)CharaSubPresenterType.Detail,
                UnitId.CurrentValue,
                SelectCharaUnitIds,
                UnitType,
                VerticleNormalizedPosition
            )
            {
                SisterIdList = SelectCharaSisterIds,
                TabId = SelectedTabOf(UnitType),
            }
        );

    /// <summary>Returns the parameters that open a tab of the first character. Its arrows lead to the others.</summary>
    public static IPresenterElementsModel WayTo(CharaDetailTabType tab, IReadOnlyList<int> characters) =>
        new PreparetionTopPresenterElementsModel((int)CharaSubPresenterType.Detail, characters[0], characters) { TabId = (int)tab };

    /// <summary>Restores the scene from a history entry. The roster opens, unless the entry leads to a detail page.</summary>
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
