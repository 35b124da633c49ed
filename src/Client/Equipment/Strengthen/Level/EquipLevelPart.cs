namespace VEM.Equipment;

/// <summary>The smithy's mode for the level of a piece, which the player raises with ores. The status window shows a preview.</summary>
sealed class EquipLevelPart(EquipStrengthenPresenter screen) : EquipModePart(screen)
{
    EquipLvStrenDataModel data = null!;

    public override SubTutorialSceneType Guide => SubTutorialSceneType.EquipStreng;

    EquipLvstrengthenView View => Screen.Panel.LvStrengView;
    ExpPreview Exp => data.Exp;

    public override async Task LoadData() =>
        data = new(Piece, (await Fetch(ApiName.EquipStrengData, new EquipStrengthenDataRequest { u_equip_id = Piece.U_Id })).result);

    public override void Show()
    {
        View.Show(Exp);
        // Show the parameters, because a higher level changes them.
        Status.UpdateStatusRoot(isDisplayEnchant: false);
        Preview();
    }

    public override void SubscribeTriggers()
    {
        On(View.OnClickItemBtn, press => Choose(() => Exp.Press(press.Index, press.Button)), Se.Select);
        On(View.OnClickAuto, () => Choose(Exp.SetUseCountsAuto), Se.Select);
        On(View.OnClickReset, () => Choose(Exp.ResetUseCount), Se.Cancel);
        On(View.OnClickItemIcon, index => OpenRewardDetail(Exp.Materials[index].Detail), Se.Select);
        // The materials are usually used without a question, so the button ignores taps that were meant for a popup.
        On(View.Cost.OnClick.Where(_ => Screen.View.Guard.HasPaused), Strengthen, Se.Decide);
        Bind(Status.OnClikSkipPanel, _ => Status.IsGageSkip = true);
    }

    void Choose(Action change)
    {
        change();
        Preview();
    }

    void Preview()
    {
        View.ShowChoice(Exp);
        View.Cost.Show(data.UseCostCoinCount, CanPay(data.UseCostCoinCount), hasChoice: Exp.PlusExp > 0);
        ShowLevel(isReached: false);
        foreach (var (type, value) in Piece.EquipParameters)
            Status.UpdateStatusUpText(type, value, data.GetTempParam(type));
    }

    /// <param name="isReached">Whether the gauge has reached the new level. If not, the level is only a preview.</param>
    void ShowLevel(bool isReached)
    {
        ExpStanding after = Exp.After;
        (bool rises, bool isMax) = (after.Level != Piece.EquipLevel, after.Level == after.MaxLevel);
        Status.UpdateLvText(after.Level, after.MaxLevel, rises, isMaxRise: false);
        if (isReached)
            Status.UpdateGauge(after.CurrentExp, after.MaxExp);
        else
            Status.UpdateGauge_UseItem(after.CurrentExp, Piece.CurrentExp, after.MaxExp, rises);
        Status.UpdateNextLvExpText(after.MaxExp - after.CurrentExp, isMax);
        Status.UpdateActiveMax(isMax);
    }

    async Task Strengthen()
    {
        if (!await new SpendingCheck(this).Agrees(Exp, "ほかの装備", SaveManager.Key.HasSpentAllOres))
            return;
        await RunGauge();
        var request = new EquipStrengthenExecRequest { u_equip_id = Piece.U_Id, mtrl_list = ItemList(Exp.Materials) };
        if (await TryFetch(ApiName.EquipStrengExec, request) is not { } answer)
        {
            Preview();
            return;
        }
        data.Apply(answer.result.rewrite_equip_data);
        bool hasRisen = Piece.EquipLevel > Exp.Now.Level;
        if (hasRisen)
            PlaySe(SmithySe.LevelUp);
        await Screen.Play(hasRisen ? EquipAnimView.LevelUp : EquipAnimView.Gauge, Piece.EquipLevel);
        await Screen.Advance(Piece.CanEquipAwake ? EquipStrengthenMode.Awake : EquipStrengthenMode.Strengthen);
        await Screen.Greet();
    }

    async Task RunGauge()
    {
        (ExpStanding now, ExpStanding after) = (Exp.Now, Exp.After);
        int[] spans = [now.MaxExp, .. Exp.Reached.Select(level => level.NextLvExp)];
        int next = after.Level == after.MaxLevel ? 0 : after.CurrentExp;
        Status.IsGageSkip = false;
        Status.SetActiveGageSkipPanel(isActive: true);
        using (GameUtility.LoopSe(Se.Gauge))
            await Status.GageAnim(after.Level - now.Level, now.CurrentExp, next, spans, now.Level, now.MaxLevel);
        Status.SetActiveGageSkipPanel(isActive: false);
        ShowLevel(isReached: true);
    }
}
