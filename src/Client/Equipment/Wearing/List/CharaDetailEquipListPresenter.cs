namespace VEM.Equipment;

/// <summary>
/// The list from which a character's three pieces are chosen, inside another screen. Changes are sent to the server only when the player
/// accepts them.
/// </summary>
[SubScreen(EquipSubPresenterType.CharaEquip, EquipTopView.Layout)]
public sealed class CharaDetailEquipListPresenter(
    EquipTopModel model,
    EquipTopView view,
    EquipRootModel parentModel,
    CharaDetailEquipTopRoot bridge
) : EquipPartListPresenter(model, view, parentModel)
{
    CharaDetailEquipListSelectView panel = null!;
    CharaDetailEquipListSelectModel set = null!;

    /// <summary>The character to whom the player has switched with the arrows; null for the one with whom the list was opened.</summary>
    UnitModel? fetched;

    /// <summary>Whether the server has changed anybody's equipment since the list was opened.</summary>
    bool hasDressed;

    EquipPartType Part => parentModel.CurrentPartType;
    ListView List => panel.SelectView.List;

    protected override async Task InjectModel()
    {
        Template template = await Load<Template>(CharaDetailEquipListSelectView.Template)
            ?? throw new InvalidOperationException("The choice of equipment could not be loaded.");
        subTutorialType = SubTutorialSceneType.CharaDetailEquip;
        HeaderController.InjectData(useBackBtn: true, TextType.EQUIP_LIST, useHeaderElements: false, isHelpButton: true);
        panel = view.AddPanel<CharaDetailEquipListSelectView>(template);
        panel.Initialize(hasArrows: bridge.CharaSelectable.SelectCharaUnitIds.Count > 1);
        view.ActiveRoot(panel);
        model.NoticeOff();
        hasDressed = false;
        await EaseFrame();
        Begin(parentModel.Chara!);
        await EaseFrame();
        EquipChange(Part);
        PlaySe(Se.Select);
    }

    protected override Task AfterOpen() => ShowSubTutorial();

    protected override void SubscribeTriggers()
    {
        base.SubscribeTriggers();
        SubscribeParts(panel.SelectView, UpdateEquip, EquipChange);
        On(panel.OnClickSlot, CangeEquipList, Se.Select);
        On(panel.OnClickArrow, CharaCange, Se.Select);
        On(panel.OnClickCancel, BackbuttonAction, Se.Cancel);
        On(panel.OnClickAccept, AcceptEquep, Se.Decide);
    }

    void Begin(UnitModel unit)
    {
        parentModel.Chara = unit;
        foreach (EquipDataModel piece in model.GetAllList())
            piece.SetSpFlg(unit.SpEquipTypes.Select(type => (int)type));
        set = new CharaDetailEquipListSelectModel(unit, model.GetAllList());
        panel.SetChara(unit);
        panel.UpdateSet(set);
    }

    async Task CharaCange(int dir)
    {
        if (set.IsChanged && await CheckDialogPopup("確認", "装備の変更を決定しますか？"))
        {
            if (!await Dress())
                return;
            model.InjectEquipPartData((await Fetch<EquipListRepository>(ApiName.EquipList)).result);
            model.NoticeOff();
        }
        int next = CharaDetailUtility.GetNextUnitId(CharaId, bridge.CharaSelectable.SelectCharaUnitIds, dir);
        var answer = await Fetch(ApiName.UnitDetail, new UnitDetailRequestEntity { unit_id = next });
        fetched = UnitModel.Of(answer.result);
        fetched.Picture.SetTransformed(true);
        bridge.CharaSelectable.SetUnitIdValue(next);
        Begin(fetched);
        Arrange();
        ShowStatus(model.GetAllList().FirstOrDefault(piece => piece.U_Id == parentModel.SelectEquip?.U_Id));
    }

    // The rows -----------------------------------------------------------------------------------------------------

    void EquipChange(EquipPartType part)
    {
        parentModel.CurrentPartType = part;
        panel.UpdateEquipSelect(part);
        LoadSettings();
        Arrange();
        UpdateSelect(set[part] ?? Rows.Rows.FirstOrDefault()?.EquipData);
    }

    protected override void Arrange()
    {
        panel.SelectView.UpdateSettings(model.Settings);
        model.UpdatePartList(Part, CharaId);
        model.UpdateExclusiveList(CharaId);
        List.Initialize(Rows);
        UpdateNotHaveText();
    }

    protected override void UpdateList() => List.UpdateView(Rows);

    protected override void LockAction(EquipDataModel piece)
    {
        UpdateSelect(piece);
        panel.UpdateSet(set);
    }

    // The chosen pieces --------------------------------------------------------------------------------------------

    void UpdateEquip(EquipDataModel piece)
    {
        UpdateSelect(piece);
        if (!set.Put(piece))
        {
            OpenSimplePopup("このキャラクターは装備できません。");
            return;
        }
        panel.UpdateSet(set);
        panel.Jump(Part);
    }

    /// <summary>Switches to another slot. A tap on the current slot takes its piece off.</summary>
    void CangeEquipList(EquipPartType part)
    {
        if (part != Part)
        {
            EquipChange(part);
            return;
        }
        set.TakeOff(part);
        panel.UpdateSet(set);
    }

    async Task AcceptEquep()
    {
        if (await Dress())
            End(isChanged: true);
    }

    /// <returns>False if the player has cancelled.</returns>
    async Task<bool> Dress()
    {
        if (
            set.WornByOthers is [_, ..] taken
            && (await Ask<PopupCharaDetailReplaceEquipPresenter>(new PopupCharaDetailReplaceEquipModel(taken))).BtnId != DialogButton.Yes
        )
            return false;
        await Fetch(ApiName.CharaChangeEquip, set.Request());
        RepositoryClient.Remove(ApiName.UnitDetail);
        hasDressed = true;
        return true;
    }

    protected override Task BackbuttonAction()
    {
        End(isChanged: hasDressed);
        return Task.CompletedTask;
    }

    void End(bool isChanged)
    {
        PopupController.SimplePopupClose(isClose: true);
        bridge.SetEnd(isChanged);
    }

    protected internal override HistoryModel CreateHeaderHistoryModel() => bridge.History();
}
