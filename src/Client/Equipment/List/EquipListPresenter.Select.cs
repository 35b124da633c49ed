namespace VEM.Equipment;

// One part at a time: choosing a piece, the order of the rows, and room for more.
partial class EquipListPresenter
{
    void SubscribeSelect()
    {
        On(SelectView.List.OnClick, touch => UpdateSelect(Rows[touch.Id].EquipData), Se.Select);
        On(SelectView.List.OnHold_S, touch => OpenEquipDetailPopup(Rows[touch.Id].EquipData.Id));
        On(SelectView.OnClickTab, SwitchPart, Se.Select);
        On(SelectView.OnClickSort, ChooseSettings, Se.Select);
        On(SelectView.OnClickOrder, Reverse, Se.Select);
        On(SelectView.OnClickStrengthen, GotoStrengthen, Se.Decide);
        On(SelectView.OnClickExpansion, HaveExpentionAction, Se.Decide);
    }

    void LoadPart()
    {
        LoadSettings();
        SelectView.UpdateTab(parentModel.CurrentPartType);
        UpdateHaveCount();
        Arrange();
    }

    void Arrange()
    {
        SelectView.UpdateSettings(model.Settings);
        model.UpdatePartList(parentModel.CurrentPartType, CharaId);
    }

    void UpdateHaveCount() =>
        SelectView.UpdateHaveCount(model.GetPart(parentModel.CurrentPartType).EquipCount, model.MaxEquipCount, model.CanExpand);

    void UpdateSelect(EquipDataModel? piece)
    {
        Rows.Mark(piece is null ? [] : [piece]);
        ShowStatus(piece);
        SelectView.SetStrengButtonInteractable(piece is not null);
        UpdateList();
    }

    void SwitchPart(EquipPartType part)
    {
        parentModel.CurrentPartType = part;
        LoadPart();
        UpdateSelect(null);
    }

    async Task ChooseSettings()
    {
        if (!await ShowFillterPopup())
            return;
        Arrange();
        UpdateSelect(Rows.Find(parentModel.SelectEquip)?.EquipData);
    }

    /// <summary>The selected piece stays in the status window, though no row is marked.</summary>
    void Reverse()
    {
        OrderButtonAction();
        Arrange();
        UpdateList();
    }

    void GotoStrengthen()
    {
        RememberScroll();
        parentModel.Type.Value = EquipSubPresenterType.EquipStrengthen;
    }

    async Task HaveExpentionAction()
    {
        var offer = new PopupEquipExpansionCheckModel(
            currentFrame: model.MaxEquipCount,
            expansionCost: model.ExpandedEquipCount,
            currentLux: RepositoryClient.Envelope!.user_data.total_currency,
            luxCost: model.ExpandedCostCurrency,
            model.ExpandedCountLimit
        );
        if ((await Ask<PopupEquipExpansionCheckPresenter>(offer)).BtnId != (int)PopupEquipExpansionCheckModelButtons.YES)
            return;
        var request = new EquipPossessionExpansionRequest { expanded_count = offer.SelectCount };
        var answer = await Fetch<EquipPossessionExpansionRequest, EquipPossessionExpansionRepository>(
            ApiName.EquipPossessionExpand,
            request
        );
        model.Expand(request.expanded_count, answer.result.max_equip_count);
        HeaderController.Refresh();
        UpdateHaveCount();
        await Ask<PopupEquipExpansionCompletionPresenter>(
            new PopupEquipExpansionCompletionModel(offer.CurrentFrameCount, model.MaxEquipCount)
        );
    }
}
