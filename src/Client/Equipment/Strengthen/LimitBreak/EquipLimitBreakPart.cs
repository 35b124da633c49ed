namespace VEM.Equipment;

/// <summary>The smithy's mode for limit breaks, which raise the level limit of a piece. The player can choose several at once.</summary>
sealed class EquipLimitBreakPart(EquipStrengthenPresenter screen) : EquipModePart(screen)
{
    EquipLimitBreakDataModel data = null!;

    public override SubTutorialSceneType Guide => SubTutorialSceneType.EquipLimitBreak;

    EquipLimitBreakView View => Screen.Panel.LimitBreakView;
    EquipCandidates Candidates => data.Candidates;

    public override async Task LoadData()
    {
        var answer = await Fetch(ApiName.EquipLimitBreakData, new EquipBreakLimitDataRequest { u_equip_id = Piece.U_Id });
        data = new(Piece, Screen.Model.GetAllList(), answer.result);
    }

    public override void Show()
    {
        View.List.Initialize(Candidates.Rows, vNormalPosition: Screen.Scene.LimitBreakVerticleNormalizedPosition, vNSave: true);
        Screen.Scene.LimitBreakVerticleNormalizedPosition = 1;
        if (Candidates.Rows.ListItems.Count == 0)
            Screen.View.SetNotHaveText(data.StepsLeft == 0 ? "これ以上上限解放できません" : "素材を所持していません");
        Preview();
    }

    public override void SubscribeTriggers()
    {
        On(View.List.OnClick.WithoutDoubles(), Toggle, Se.Select);
        On(View.List.OnHold_S, touch => OpenRewardDetail(Candidates.DetailOf(Candidates.Rows[touch.Id])), Se.Select);
        On(View.Cost.OnClick, BreakLimit, Se.Decide);
    }

    void Toggle(CustomEventData touch)
    {
        EquipSubListItemModel row = Candidates.Rows[touch.Id];
        if (IsLocked(row.EquipData))
            return;
        Candidates.Toggle(row, most: data.StepsLeft);
        View.List.UpdateView(Candidates.Rows);
        Preview();
    }

    void Preview()
    {
        LimitBreakListEntity? step = data.Reached;
        bool rises = step is not null;
        Status.UpdateLimitView(step?.limit_break_count ?? Piece.LimitBreakCount, Piece.MaxLimitBreakCount, rises);
        Status.UpdateLvText(Piece.EquipLevel, step?.max_lv ?? Piece.MaxEquipLevel, isRise: false, isMaxRise: rises);
        string ability = Piece.EquipSkillData.SkillDetail;
        Status.UpdateAbilityText(step is null ? ability : RaisedText.Of(ability, EquipSkillData.From(step.skill_data).SkillDetail));
        View.ShowStars(Piece.LimitBreakCount, Candidates.ChosenRows.Count);
        View.Cost.Show(data.UseCurrency, CanPay(data.UseCurrency), hasChoice: rises);
    }

    async Task BreakLimit()
    {
        if (!await Confirm("上限解放", [.. Candidates.Chosen.OrderBy(EquipCandidates.TypeOf)]))
            return;
        var request = new EquipBreakLimitExecRequest { u_equip_id = Piece.U_Id, mtrl_data = Candidates.AsCost<EquipLimitBreakMtrlData>() };
        var answer = await Fetch(ApiName.EquipLimitBreakExec, request);
        RemoveUsedUp(Candidates.ChosenCopies);
        data.Apply(answer.result.rewrite_equip_data);
        // If the piece can awaken, this tab disappears after the last limit break, so open another one.
        bool staysHere = EquipStrengthenModel.GetPageType(Piece) == EquipStrengthenPageType.Default;
        EquipStrengthenMode next = staysHere ? EquipStrengthenMode.LimitBreak : EquipStrengthenMode.Strengthen;
        await Screen.Celebrate(EquipAnimView.LimitBreak, Piece.LimitBreakCount, next);
        await Screen.Greet();
    }
}
