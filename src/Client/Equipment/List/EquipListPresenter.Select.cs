/*
 * Keeps the view of one body part in step with parentModel.CurrentPartType. LoadPart prepares the
 * settings, badges, count and rows, but leaves the selection to the UpdateSelect that follows it,
 * both in SwitchPart and in UpdateContentView. A purchase of slots goes from a popup through the
 * server to the model, and only then to the view.
 */
namespace VEM.Equipment;

// The mode that lists the equipment for one part of the body at a time. The player selects a piece, changes the order of the rows, or buys
// more slots.
partial class EquipListPresenter
{
    void SubscribeSelect()
    {
        SubscribeParts(SelectView, UpdateSelect, SwitchPart);
        On(SelectView.OnClickStrengthen, GotoStrengthen, Se.Decide);
        On(SelectView.OnClickExpansion, HaveExpentionAction, Se.Decide);
    }

    void LoadPart()
    {
        LoadSettings();
        List<EquipDataModel> pieces = model.GetPart(parentModel.CurrentPartType).DataModels;
        // The current tab loses its badge because its pieces are removed before UpdateTab. Their
        // NoticeFlg is unchanged, and Marked keeps their ids, so that MarkNews can set it again
        // after EquipNews has forgotten them.
        EquipNews.Remove(pieces);
        parentModel.Marked.UnionWith(pieces.Where(piece => piece.NoticeFlg).Select(piece => piece.U_Id));
        SelectView.UpdateTab(parentModel.CurrentPartType, part => model.GetPart(part).DataModels.Exists(EquipNews.Contains));
        UpdateHaveCount();
        Arrange();
    }

    protected override void Arrange()
    {
        SelectView.UpdateSettings(model.Settings);
        model.UpdatePartList(parentModel.CurrentPartType, CharaId);
    }

    void UpdateHaveCount() =>
        SelectView.UpdateHaveCount(model.GetPart(parentModel.CurrentPartType).EquipCount, model.MaxEquipCount, model.CanExpand);

    protected override void UpdateSelect(EquipDataModel? piece)
    {
        base.UpdateSelect(piece);
        SelectView.SetStrengButtonInteractable(piece is not null);
    }

    void SwitchPart(EquipPartType part)
    {
        // LoadPart reads the part from parentModel, so it must be set first.
        parentModel.CurrentPartType = part;
        LoadPart();
        UpdateSelect(null);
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
        var answer = await Fetch(ApiName.EquipPossessionExpand, request);
        // The new limit is the server's, and must be in the model before UpdateHaveCount reads it.
        model.Expand(request.expanded_count, answer.result.max_equip_count);
        HeaderController.Refresh();
        UpdateHaveCount();
        await Ask<PopupEquipExpansionCompletionPresenter>(
            new PopupEquipExpansionCompletionModel(offer.CurrentFrameCount, model.MaxEquipCount)
        );
    }
}
