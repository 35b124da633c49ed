/*
 * Runs both modes on the same Rows, with parentModel.ListMode deciding which view, list and scroll
 * position are in use. InjectModel and SwitchMode both lead to UpdateContentView, which loads the
 * mode's rows, then initializes the list and finally chooses the piece for the status window. The
 * selection and the scroll positions are kept in parentModel, which CreateHeaderHistoryModel
 * saves.
 */
namespace VEM.Equipment;

/// <summary>
/// The list of the player's equipment. It has two modes: one shows the equipment for one part of the body, the other sells equipment of all
/// kinds.
/// </summary>
[SubScreen(EquipSubPresenterType.EquipList, EquipTopView.Layout)]
public sealed partial class EquipListPresenter(EquipTopModel model, EquipTopView view, EquipRootModel parentModel)
    : EquipPartListPresenter(model, view, parentModel)
{
    bool IsSale => parentModel.ListMode == EquipListMode.Sell;
    EquipListSelectView SelectView => view.EquipListView.SelectView;
    EquipListSellView SellView => view.EquipListView.SellView;
    ListView List => IsSale ? SellView.List : SelectView.List;

    protected override Task InjectModel()
    {
        view.ActiveRoot(view.EquipListView);
        UpdateContentView();
        return Task.CompletedTask;
    }

    protected override Task AfterOpen() => ShowSubTutorial();

    protected override void SubscribeTriggers()
    {
        base.SubscribeTriggers();
        On(view.EquipListView.OnClickToggle, SwitchMode, Se.Select);
        SubscribeSelect();
        SubscribeSale();
    }

    Task SwitchMode(EquipListMode mode)
    {
        PopupController.SimplePopupClose(isClose: true);
        // This must come before the mode changes: IsSale picks both the list that is read and the
        // field that is written, so the old mode's position would otherwise be lost.
        RememberScroll();
        parentModel.ListMode = mode;
        parentModel.SelectEquip = null;
        UpdateContentView();
        return AfterOpen();
    }

    /// <summary>Shows the current mode. The status window shows the selected piece or, if there is none, the first one.</summary>
    void UpdateContentView()
    {
        subTutorialType = IsSale ? SubTutorialSceneType.EquipSell : SubTutorialSceneType.EquipList;
        UpdateHeader();
        view.EquipListView.ModeChange(parentModel.ListMode);
        if (IsSale)
            BeginSale();
        else
            LoadPart();
        float position = IsSale ? parentModel.SellVerticleNormalizedPosition : parentModel.VerticleNormalizedPosition;
        List.Initialize(Rows, vNormalPosition: position, vNSave: true);
        // Find gives nothing if the selected piece has no row here, and the first row then steps
        // in. With no rows at all, null clears the status window.
        EquipDataModel? shown = (Rows.Find(parentModel.SelectEquip) ?? Rows.Rows.FirstOrDefault())?.EquipData;
        if (IsSale)
        {
            ShowStatus(shown);
            UpdateSale();
        }
        else
        {
            UpdateSelect(shown);
        }
    }

    void UpdateHeader() =>
        HeaderController.InjectData(
            RepositoryClient.Envelope!.user_data,
            useBackBtn: true,
            IsSale ? TextType.EQUIP_SELL : TextType.EQUIP_LIST,
            useHeaderElements: true,
            isHelpButton: true
        );

    protected override void UpdateList()
    {
        List.UpdateView(Rows);
        UpdateNotHaveText();
    }

    protected override void LockAction(EquipDataModel piece)
    {
        if (IsSale)
        {
            // The piece leaves the sale whether it was locked or unlocked.
            sale.RemoveEquip(piece);
            UpdateSale();
        }
        else
        {
            // Reverse can leave the selected piece without a mark, so mark it again before
            // redrawing.
            Rows.Mark(piece);
            UpdateList();
        }
    }

    protected override void RememberScroll()
    {
        if (IsSale)
            parentModel.SellVerticleNormalizedPosition = List.GetScrollRect().VerticalPosition;
        else
            parentModel.VerticleNormalizedPosition = List.GetScrollRect().VerticalPosition;
    }

    /// <summary>
    /// With no history entry there is no screen to return to, so the button leads to a fixed one.
    /// </summary>
    protected override Task BackbuttonAction() =>
        SceneController.GetLastHistory() is null ? LeaveFor(Presenter.Preaparation, comesBack: false) : base.BackbuttonAction();
}
