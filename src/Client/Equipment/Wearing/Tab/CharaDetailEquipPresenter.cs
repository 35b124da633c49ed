namespace VEM.Equipment;

/// <summary>
/// The tab on which a character is equipped: by hand, in a list that opens inside this screen, or automatically by the server.
/// </summary>
public sealed class CharaDetailEquipPresenter(CharaDetailModel model, CharaDetailView view, IDetailHost host)
    : CharaDetailPresenterBase<CharaDetailEquipView>(CharaDetailTabType.Equip, CharaDetailEquipView.Template, model, view, host)
{
    protected override void UpdateView() => Page.UpdateView(Unit);

    protected override void SubscribeTriggers()
    {
        base.SubscribeTriggers();
        On(Page.OnClickEquip, ChangeToList, Se.Decide);
        On(Page.OnHoldEquip, GotoEquipStrengthen, Se.Decide);
        On(Page.OnClickToStrengthen, () => GotoEquipStrengthen(EquipPartType.None), Se.Decide);
        // These buttons lie where the list of equipment has its own, and the roster its cards.
        On(Page.OnClickAllOut.Where(_ => view.Guard.HasPaused), AllRemove, Se.Cancel);
        On(Page.OnClickAuto.Where(_ => view.Guard.HasPaused), AutoEquip, Se.Decide);
        On(Page.OnClickToShop.Where(_ => view.Guard.HasPaused), OnClickToShop, Se.Decide);
    }

    async Task AllRemove()
    {
        await TakeStep(ApiName.CharaRemoveEquip, new CharaDetailRemoveEquipRequestEntity { unit_id = ShownId });
        Draw();
    }

    async Task AutoEquip()
    {
        var choice = new PopupCharaDetailAutoEquipModel();
        if ((await Ask<PopupCharaDetailAutoEquipPresenter>(choice)).BtnId != DialogButton.Yes)
            return;
        (int power, StatusModel status) = (Unit.Power, Unit.GetTotalStatus());
        CharaDetailChangeEquipRequestEntity before = CharaDetailEquipListSelectModel.Request(ShownId, Unit.Worn);
        var request = new UnitAutoEquipRequestEntity { unit_id = ShownId, priority_type = (int)choice.Priority };
        await TakeStep(ApiName.CharaAutoEquip, request);
        Draw();
        if (before.change_equip_list.All(slot => slot.u_equip_id == (Unit.Worn((EquipPartType)slot.equip_part)?.U_Id ?? 0)))
        {
            bool wearsNothing = before.change_equip_list.All(slot => slot.u_equip_id == 0);
            OpenSimplePopup(wearsNothing ? "装備できるものがありません。" : "いまの装備が、いちばんよい組み合わせです。");
            return;
        }
        string gains = $"戦力　{StatusChange.Text(power, Unit.Power)}\n{choice.Describe(status, Unit.GetTotalStatus())}";
        string question = "この装備に替えました。このまま使いますか？\n使わない場合は、もとに戻します。";
        if (await CheckDialogPopup("おまかせ装備", $"{gains}\n\n{question}"))
            return;
        await TakeStep(ApiName.CharaChangeEquip, before);
        Draw();
    }

    Task OnClickToShop() => GoToExchange(Unit.ExclusiveEquipShopData.shop_id, Unit.ExclusiveEquipShopData.product_id);

    async Task ChangeToList(EquipPartType part)
    {
        var choice = EquipRootModel.ForChoice(Unit, part);
        await Host(
            choice.Type,
            view.EquipListRoot,
            choice,
            new CharaDetailEquipTopRoot(host, CreateHeaderHistoryModel, _ => Run(BackFromList))
        );
        view.GiveWayToList(isListShown: true);
    }

    /// <summary>
    /// Closes the list. The character is fetched again even if nothing has changed, because the player may have switched to another one.
    /// </summary>
    async Task BackFromList()
    {
        bool isKnown = await Attempt(() => TurnTo(ShownId));
        StopIfOver();
        StopHosting();
        view.GiveWayToList(isListShown: false);
        view.Guard.Begin();
        if (!isKnown)
            await BackbuttonAction();
    }
}
