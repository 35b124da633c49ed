namespace VEM.Equipment;

// The mode in which the player selects pieces and sells them.
partial class EquipListPresenter
{
    const string LockedText = "装備がロック状態のため、売却できません";

    readonly EquipListModel sale = new();

    void SubscribeSale()
    {
        On(SellView.List.OnClick.WithoutDoubles(), touch => Tick(Rows[touch.Id].EquipData), Se.Select);
        On(SellView.OnClickReset, SellResetButtonAction, Se.Cancel);
        On(SellView.OnClickAuto, SellAutoSelectAction, Se.Select);
        On(SellView.OnClickSell, SellButtonAction, Se.Decide);
        On(SellView.OnClickExchange, GotoShop, Se.Decide);
    }

    void BeginSale()
    {
        sale.ResetSellList();
        SellView.ClearTotals();
        model.UpdateSellPartList();
    }

    void UpdateSale()
    {
        Rows.Mark(sale.SellEquipList);
        SellView.Show(sale, model.SellSelectLimit, hasPieces: Rows.ListItems.Count > 0);
        UpdateList();
    }

    /// <summary>
    /// Shows a piece, and selects or deselects it for the sale. If the maximum number of pieces is selected, only deselecting works.
    /// </summary>
    void Tick(EquipDataModel piece)
    {
        ShowStatus(piece);
        if (!sale.RemoveEquip(piece) && sale.SellEquipList.Count < model.SellSelectLimit)
        {
            if (piece.IsLock)
                OpenSimplePopup(LockedText);
            else
                sale.AddEquip(piece);
        }
        UpdateSale();
    }

    void SellResetButtonAction()
    {
        sale.ResetSellList();
        UpdateSale();
    }

    async Task SellAutoSelectAction()
    {
        var conditions = new PopupEquipSellAutoSelectModel();
        if ((await Ask<PopupEquipSellAutoSelectPresenter>(conditions)).BtnId != DialogButton.Yes)
            return;
        sale.EquipSellAutoSelectList(model.GetAllList(), conditions.FilterValues, model.SellSelectLimit);
        UpdateSale();
        if (sale.SellEquipList.Count == 0)
            OpenSimplePopup(EquipTopModel.FilteredOutText);
    }

    async Task SellButtonAction()
    {
        PopupController.SimplePopupClose(isClose: true);
        IPopupData answer = await Ask<PopupEquipSellCheckPresenter>(new PopupEquipSellCheckModel(sale.SellEquipList));
        if (answer.BtnId == DialogButton.Yes)
            await SellExcAction();
    }

    async Task SellExcAction()
    {
        var request = new EquipSellRequest { u_equip_id_list = [.. sale.SellEquipList.Select(piece => piece.U_Id)] };
        EquipSellResultEntity gained = (await Fetch(ApiName.EquipSell, request)).result;
        foreach (EquipDataModel piece in sale.SellEquipList)
            model.RemoveListContent(piece);
        BeginSale();
        ShowStatus(Rows.Find(parentModel.SelectEquip)?.EquipData);
        UpdateSale();
        HeaderController.Refresh();
        await Ask<PopupEquipSellSuccessPresenter>(new PopupEquipSellSuccessModel(gained.get_currency, gained.get_coin));
    }

    Task GotoShop()
    {
        PopupController.SimplePopupClose(isClose: true);
        return GoToExchange(model.ShopId, isSimple: false);
    }
}
