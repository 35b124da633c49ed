namespace VEM.Profile;

/// <summary>The choice of the favourite character, her clothing and the icon frame. The caller sends it to the server.</summary>
public sealed class PopupProfileFavoriteListModel : PopupQuestionModel
{
    const int SecondTab = 1;

    readonly UnitModel[] units;

    /// <summary>The icon frames in the server's order. The first entry stands for no frame.</summary>
    readonly IconFrameModel[] frames;

    readonly TabModel uniformTabs;
    readonly TabModel ownedTabs = TabModel.Of(["すべて", "所持のみ"], selected: 0);

    public PopupProfileFavoriteListModel(ProfileCharaListEntity choices, ProfileDataModel profile)
    {
        units = [.. choices.unit_list.OrderByDescending(entity => entity.unit_id).Select(UnitOf)];
        frames = choices.icon_frame_list is [] ? [] : [IconFrameModel.Worn(""), .. choices.icon_frame_list.Select(IconFrameModel.Of)];
        Unit = FindUnit(profile.ProfileUnit.GetIdValue()) ?? UnitOf(profile.ProfileUnit);
        Frame = frames.FirstOrDefault(frame => frame.IllustId == profile.ProfileIconFrame.IllustId) ?? frames.FirstOrDefault();
        FavoriteTabs = TabModel.Of(choices.is_release_icon_frame == 1 ? ["Orvane", "フレーム"] : ["Orvane"], selected: 0);
        uniformTabs = TabModel.Of(["制服", "戦闘服"], profile.ProfileUnit.Picture.GetTransformedValue() ? SecondTab : 0);
        Dress();
    }

    public TabModel FavoriteTabs { get; }
    public bool IsFramePage => FavoriteTabs.GetSelectedTabValue() == SecondTab;

    /// <summary>The tabs of the current page: the clothing of the characters, or whether to list all frames.</summary>
    public TabModel ListTabs => IsFramePage ? ownedTabs : uniformTabs;
    public UnitModel Unit { get; private set; }
    public CharaViewType Uniform => uniformTabs.GetSelectedTabValue() == SecondTab ? CharaViewType.Battle : CharaViewType.Unitform;

    /// <summary>The chosen icon frame; null if the server has sent none.</summary>
    public IconFrameModel? Frame { get; private set; }

    /// <summary>The rows of the current page. All icon frames are shown with the chosen character.</summary>
    public IEnumerable<PopupProfileChoiceModel> Rows =>
        IsFramePage
            ? ShownFrames.Select(frame => new PopupProfileChoiceModel(frame.GetIdValue(), new(Unit, frame), frame == Frame))
            : units.Select(unit => new PopupProfileChoiceModel(unit.GetIdValue(), new(unit, null), unit == Unit));

    IEnumerable<IconFrameModel> ShownFrames =>
        ownedTabs.GetSelectedTabValue() == SecondTab
            ? frames.Where(frame => frame.IsHave)
            : frames.OrderByDescending(frame => frame.IsHave).ThenBy(frame => frame.GetIdValue());

    public void SelectListTab(int tab)
    {
        ListTabs.SetSelectedTabValue(tab);
        Dress();
    }

    /// <summary>Chooses a character or an icon frame, depending on the current page.</summary>
    /// <returns>False for an icon frame that the player does not own.</returns>
    public bool Choose(int id)
    {
        if (!IsFramePage)
            Unit = FindUnit(id) ?? Unit;
        else if (Array.Find(frames, frame => frame.GetIdValue() == id) is { IsHave: true } owned)
            Frame = owned;
        else
            return false;
        return true;
    }

    UnitModel? FindUnit(int id) => Array.Find(units, unit => unit.GetIdValue() == id);

    void Dress()
    {
        foreach (UnitModel unit in units.Append(Unit))
            unit.Picture.SetTransformed(Uniform == CharaViewType.Battle);
    }

    static UnitModel UnitOf(UnitModel unlisted) =>
        UnitOf(
            new ProfileUnitDataEntity
            {
                unit_id = unlisted.GetIdValue(),
                unit_illust_id = unlisted.Picture.GetIdValue(),
                character_name = unlisted.Name,
                unit_name = unlisted.NickName,
            }
        );

    static UnitModel UnitOf(ProfileUnitDataEntity entity)
    {
        UnitModel unit = ProfilePreviewIconModel.Pictured(entity.unit_id, entity.unit_illust_id, (int)CharaViewType.Unitform);
        (unit.Name, unit.NickName) = (entity.character_name, entity.unit_name);
        return unit;
    }
}
