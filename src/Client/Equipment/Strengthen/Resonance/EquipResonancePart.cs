namespace VEM.Equipment;

/// <summary>
/// The smithy's mode for resonances, which improve an awakened piece one step at a time. The first step opens the rare enchantment slot.
/// </summary>
sealed class EquipResonancePart(EquipStrengthenPresenter screen) : EquipModePart(screen)
{
    EquipResonanceDataModel data = null!;

    public override SubTutorialSceneType Guide => SubTutorialSceneType.EquipAwakeAndResonace;

    EquipResonanceView View => Screen.Panel.ResonanceView;
    EquipCandidates Candidates => data.Candidates;

    public override async Task LoadData()
    {
        var answer = await Fetch(ApiName.EquipResonanceData, new EquipResonanceDataRequest { u_equip_id = Piece.U_Id });
        data = new(Piece, Screen.Model.GetAllList(), answer.result);
    }

    public override void Show()
    {
        View.Show(Piece.ResonanceCount, data);
        if (data.Next is not { } step)
            return;
        Status.UpdateLvText(Piece.EquipLevel, step.max_lv, isRise: false, isMaxRise: step.max_lv != Piece.MaxEquipLevel);
        Status.UpdateResonanceView(step.resonance_count, Piece.MaxResonanceCount, isRise: true);
        Status.UpdateAbilityText(RaisedText.Of(Piece.EquipSkillData.SkillDetail, EquipSkillData.From(step.skill_data).SkillDetail));
    }

    public override void SubscribeTriggers()
    {
        On(View.Slots.OnClick, ChooseMaterials, Se.Select);
        On(View.Slots.OnHoldFilled, place => OpenRewardDetail(Candidates.DetailOf(Candidates.ChosenRows[place])), Se.Select);
        On(View.OnClickItemIcon, item => OpenRewardDetail(item), Se.Select);
        On(View.OnClickResonance, Resonate, Se.Select);
    }

    async Task ChooseMaterials()
    {
        EquipSubListItemModel[] before = [.. Candidates.ChosenRows];
        var choice = new PopupEquipResonanceCostSelectModel(Candidates, data.NeedEquipCount);
        if ((await Ask<PopupEquipResonanceCostSelectPresenter>(choice)).BtnId != DialogButton.Yes)
            Candidates.Choose(before);
        Show();
    }

    async Task Resonate()
    {
        if (data.Lack is { } lack)
            OpenSimplePopup(lack);
        else if (await Confirm("覚醒強化", data.Materials))
            await Send();
    }

    async Task Send()
    {
        var cost = Candidates.AsCost<EquipResonanceCostEntity>();
        cost.item_list = [.. cost.item_list, .. ItemList([data.CostItem])];
        var request = new EquipResonanceExecRequest { u_equip_id = Piece.U_Id, mtrl_data = cost };
        var answer = await Fetch(ApiName.EquipResonanceExec, request);
        RemoveUsedUp(Candidates.ChosenCopies);
        data.Apply(answer.result.rewrite_equip_data);
        await Screen.Celebrate(EquipAnimView.Resonance, Piece.ResonanceCount, EquipStrengthenMode.Resonance);
        if (Piece.ResonanceCount > 1)
            return;
        EquipEnchantFrameSkillPairModel[] opened = EnchantTarget.Rare.Among(Piece.EquipEnchantFrameSkillPairModels);
        await Ask<PopupEquipEnchantReleasePresenter>(
            new PopupEquipEnchantReleaseModel(Piece, "オーバーエンチャント枠が解放されました！", opened)
        );
    }
}
