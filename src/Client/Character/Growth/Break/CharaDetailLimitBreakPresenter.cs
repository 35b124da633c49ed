namespace VEM.Character;

/// <summary>The tab on which a character gains stars and, after the last one, core levels.</summary>
[SubScreen(CharaSubPresenterType.LimitBreak, CharaDetailView.Template)]
public sealed class CharaDetailLimitBreakPresenter(CharaDetailModel model, CharaDetailView view, IDetailHost host)
    : GrowthTabPresenter<CharaDetailLimitBreakView>(CharaDetailTabType.LimitBreak, CharaDetailLimitBreakView.Template, model, view, host)
{
    /// <summary>The only character whose third star is celebrated without a transformation.</summary>
    const int UntransformedCharacterId = 1006001;

    RarityUpDataResultEntity data = null!;
    CharaDetailLimitBreakModel step = null!;

    protected override async Task InjectModel() =>
        data = (await Fetch(ApiName.RarityUp, new RarityUpDataRequestEntity { unit_id = ShownId })).result;

    protected override void UpdateView() => Page.UpdateView(step = new(data, Unit));

    protected override void SubscribeTriggers()
    {
        base.SubscribeTriggers();
        On(Page.OnClickExec, Break, Se.Decide);
        On(Page.OnClickToShop, () => GoToExchange(data.shop_id, itemId: data.mtrl_list.FirstOrDefault()?.item_id ?? -1), Se.Decide);
        On(Page.OnClickItemIcon, item => OpenRewardDetail(item), Se.Select);
    }

    async Task Break()
    {
        (string title, string deed) = step.IsCore
            ? ("コア強化", $"コアLVを{step.CoreLvAfter}に強化")
            : ("限界突破", $"★{step.RarityAfter}に限界突破");
        if (!await Confirm(new(title, $"以下の素材を使って、\n{deed}しますか？", step.NeedItems)))
            return;
        (int rarity, StatusModel status) = (step.RarityBefore, step.Status);
        await TakeStep(ApiName.RarityUpExec, new RarityUpExecRequestEntity { unit_id = ShownId, exec_count = step.ExecCount });
        if (rarity < GachaEmissionModel.TopRarity && data.rarity >= GachaEmissionModel.TopRarity && ShownId != UntransformedCharacterId)
            await PlayTransformation();
        else
            await CelebrateTransformed<RarityUpAnim>(Templates + "CharaLimitBreakCanvas.prefab", anim =>
                anim.UpdateView(ShownId, data, Unit.GetTotalStatus().Diff(status))
            );
    }

    async Task PlayTransformation()
    {
        await PutOnSecondForm();
        Draw();
        var her = new GachaEmissionModel
        {
            UnitId = ShownId,
            CharaName = Unit.Name,
            UnitName = Unit.NickName,
            AttrType = Unit.Attribute,
            UnitRarity = Unit.Rarity,
            CharaSerif = data.dialogue,
            CutType = data.cut_in_pattern,
        };
        await new Entrances(this).Play(her);
    }
}
