/*
 * Runs a draw from choice to settlement. LoadData must come first, as the other steps read its
 * data; Greet then offers a draw left open earlier. A button opens the choice popup, Draw sends
 * the request and pays, and the result popup stays until Settle has adopted or discarded the
 * outcome. The callbacks given to ShowWhile return true to keep their popup open and false to let
 * it close.
 */
namespace VEM.Equipment;

/// <summary>
/// The smithy's mode for enchantments. It draws new ones at random, either for the normal slots or for the rare one. The server keeps the
/// new enchantments until the player adopts or discards them. If the player leaves before that, they are offered again the next time.
/// </summary>
sealed class EquipEnchantPart(EquipStrengthenPresenter screen) : EquipModePart(screen)
{
    /// <summary>
    /// Replaced as a whole by each LoadData, and shared with the popups, which redraw when it
    /// raises OnChanged.
    /// </summary>
    EquipEnchantDataModel data = null!;

    public override SubTutorialSceneType Guide => SubTutorialSceneType.EquipEnchant;

    EquipEnchantView View => Screen.Panel.EnchantView;

    public override async Task LoadData() =>
        data = new((await Fetch(ApiName.EquipEnchantData, new EquipEnchantDataRequest { u_equip_id = Piece.U_Id })).result);

    public override void Show() => View.Show(data);

    public override void SubscribeTriggers()
    {
        On(View.OnClickEnchant, () => Change(EnchantTarget.All), Se.Select);
        On(View.OnClickOverEnchant, ChangeRare, Se.Select);
    }

    public override async Task Greet()
    {
        if (!data.IsRecovery)
            return;
        // Cleared before the request, so that another call on the same data doesn't offer the draw
        // again. The next LoadData takes the state from the server anew.
        data.IsRecovery = false;
        var waiting = await Fetch(ApiName.EquipEnchantRecovery, new EquipEnchantRecoveryRequest { u_equip_id = Piece.U_Id });
        var result = new PopupEquipEnchantRecoveryModel(data, waiting.result);
        await ShowWhile<PopupEquipEnchantRecoveryPresenter>(result, pressed => Settle(result, (EnchantButton)pressed.BtnId));
    }

    async Task ChangeRare()
    {
        if (data.IsRareOpen)
            await Change(EnchantTarget.Rare);
        else
            OpenSimplePopup("覚醒強化を行うと解放されます");
    }

    Task Change(EnchantTarget kind)
    {
        var choice = new PopupEquipEnchantChangeModel(data, kind);
        return ShowWhile<PopupEquipEnchantChangePresenter>(choice, async pressed =>
        {
            // The target is read at the press, so it holds the latest choice. Returning true
            // afterwards leaves this popup open for another draw once the result is settled.
            if (pressed.BtnId == (int)EnchantButton.Decision)
                await DrawAndShow(choice.Target);
            else if (pressed.BtnId == (int)EnchantButton.List)
                await ShowRange(kind);
            else
                return false;
            return true;
        });
    }

    async Task DrawAndShow(EnchantTarget target)
    {
        // The first draw is finished before the result popup opens. The popup also gets a function
        // that draws again for the same target.
        var result = new PopupEquipEnchantResultModel(data, target, await Draw(target), () => Draw(target));
        await ShowWhile<PopupEquipEnchantResultPresenter>(result, pressed => Settle(result, (EnchantButton)pressed.BtnId));
    }

    async Task<EquipEnchantExecResultEntity> Draw(EnchantTarget target)
    {
        var request = new EquipEnchantExecRequest
        {
            u_equip_id = Piece.U_Id,
            frame_no_list = target.FrameNumbers(data.Frames),
            mtrl_data = { item_list = ItemList(data.CostOf(target)) },
            lottery_only_value_flag = target.IsValueOnly ? 1 : 0,
        };
        var answer = await Fetch(ApiName.EquipEnchantExec, request);
        // Paid only after the server has answered, so if the request throws, the local amounts
        // stay as they were.
        data.Pay(target);
        HeaderController.Refresh();
        return answer.result;
    }

    /// <returns>Whether the player still has to adopt or discard the new enchantments.</returns>
    async Task<bool> Settle(PopupEquipEnchantDrawModel draw, EnchantButton pressed)
    {
        // Adopt and Discard return true once they are done, hence the negation: a refused
        // confirmation keeps the result open. Cancel and Close both lead to Discard.
        if (pressed != EnchantButton.List)
            return !await (pressed == EnchantButton.Decision ? Adopt(draw) : Discard());
        await ShowRange(draw.Target);
        return true;
    }

    async Task<bool> Adopt(PopupEquipEnchantDrawModel draw)
    {
        // Among drops the slots of the other kind, so that row numbers match the target's
        // SelectIndex.
        var check = new PopupEquipEnchantChangeCheckModel(draw.Target.Among(draw.After), draw.Target);
        if ((await Ask<PopupEquipEnchantChangeCheckPresenter>(check)).BtnId != DialogButton.Yes)
            return false;
        // The server is told first; the data, the piece and the status then all receive the same
        // array, and must be updated together to agree.
        await Fetch(ApiName.EquipEnchantFix, new EquipEnchantFixRequest { u_equip_id = Piece.U_Id });
        data.Adopt(draw.After);
        Piece.EquipEnchantFrameSkillPairModels = draw.After;
        Status.UpdateEnchant(draw.After);
        Show();
        return true;
    }

    async Task<bool> Discard()
    {
        const string question = "抽選結果を破棄します。よろしいですか？\n消費した素材は戻りません。";
        if (!await CheckDialogPopup("破棄確認", question, TextType.CANCEL, TextType.DECISION))
            return false;
        await Fetch(ApiName.EquipEnchantDelete, new EquipEnchantDeleteRequest { u_equip_id = Piece.U_Id });
        return true;
    }

    /// <summary>
    /// The first slot of the kind stands for all of them, even if the target is a single later row.
    /// There must be at least one such slot.
    /// </summary>
    Task ShowRange(EnchantTarget kind) =>
        Ask<PopupEquipEnchantListPresenter>(
            new PopupEquipEnchantListModel(data.Ranges.Of(kind.Among(data.Frames)[0].FrameModel.FrameNo), isNormalEnchant: !kind.IsRare)
        );
}
