namespace VEM.Character;

/// <summary>The tab on which a character's level is raised with experience stones.</summary>
[SubScreen(CharaSubPresenterType.StrengthenChara, CharaDetailView.Template)]
public sealed class CharaDetailStrengthenCharaPresenter(CharaDetailModel model, CharaDetailView view, IDetailHost host)
    : ExpTabPresenter<CharaDetailStrengthenView, CharaDetailStrengthenModel>(
        CharaDetailTabType.StrengthenChara,
        CharaDetailStrengthenView.Template,
        model,
        view,
        host
    )
{
    const int ExpQuest = 20301;
    const string LevelUpSe = "SE_2015";
    const int LevelUpVoice = 40;
    const int SmileMs = 2000;

    UnitLvStrengthenEntity data = null!;

    protected override async Task InjectModel() =>
        data = (await Fetch(ApiName.UnitStrengthenDetail, new LvStrengthenRequestEntity { unit_id = ShownId })).result;

    protected override CharaDetailStrengthenModel CreateModel() => new(data, Unit);

    protected override void UpdateView()
    {
        base.UpdateView();
        Page.UpdateLimitView(data.lv_limit_count);
    }

    protected override void SubscribeTriggers()
    {
        base.SubscribeTriggers();
        On(Page.OnClickQuest, () =>
            GotoMaterialQuest(data.is_release_contents, data.contents_unlock_condition_text, ExpQuest, SearchQuestType.Exp)
        );
    }

    protected override Task<bool> Agrees(CharaDetailStrengthenModel chosen) =>
        new SpendingCheck(this).Agrees(chosen.Choice, "ほかの仲間", SaveManager.Key.HasSpentAllStones);

    protected override Task Send(CharaDetailStrengthenModel chosen) =>
        TakeStep(
            ApiName.UnitStrengthenExec,
            new LvStrengthenExecRequestEntity { unit_id = ShownId, mtrl_list = chosen.GetUseItems<LvStrengthenExecMaterialEntity>() }
        );

    protected override Task CelebrateLevel(CharaDetailStrengthenModel chosen)
    {
        Draw();
        Smile().Forget();
        PlaySe(LevelUpSe);
        return Page.LevelUp(chosen);
    }

    /// <summary>Lets the character smile for a moment, even if the player switches to another tab.</summary>
    async Task Smile()
    {
        int smiling = view.PortraitId;
        view.Cheer(LevelUpVoice);
        await Clock.Delay(SmileMs, view.Gone);
        if (view.PortraitId == smiling)
            view.Calm();
    }
}
