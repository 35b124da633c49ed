namespace VEM.Character;

/// <summary>The tab on which gifts raise a character's love level, which is her friendship with the player.</summary>
[SubScreen(CharaSubPresenterType.Love, CharaDetailView.Template)]
public sealed class CharaDetailLovePresenter(CharaDetailModel model, CharaDetailView view, IDetailHost host)
    : ExpTabPresenter<CharaDetailLoveView, CharaDetailLoveModel>(CharaDetailTabType.Love, CharaDetailLoveView.Template, model, view, host)
{
    LoveLvUpDataResultEntity data = null!;

    protected override async Task InjectModel() =>
        data = (await Fetch(ApiName.LoveLevelData, new LoveLvUpDataRequestEntity { unit_id = ShownId })).result;

    protected override CharaDetailLoveModel CreateModel() => new(data, Unit);

    protected override void SubscribeTriggers()
    {
        base.SubscribeTriggers();
        On(
            Page.OnClickBonus,
            () => Ask<PopupCharaDetailLoveBonusPresenter>(new PopupCharaDetailLoveBonusModel(data.love_lv_list, data.love_lv)),
            Se.Select
        );
    }

    protected override Task<bool> Agrees(CharaDetailLoveModel chosen) =>
        new SpendingCheck(this).Agrees(
            chosen.Choice,
            "同じ贈りものが好きな仲間",
            SaveManager.Key.HasSpentAllGifts,
            "贈りもののうち、この仲間が好きなもの"
        );

    protected override Task Send(CharaDetailLoveModel chosen) =>
        TakeStep(
            ApiName.LoveLevelExec,
            new LoveLvUpExecRequestEntity { unit_id = ShownId, mtrl_list = chosen.GetUseItems<LoveLvUpUseMtrlEntity>() }
        );

    protected override async Task CelebrateLevel(CharaDetailLoveModel chosen)
    {
        await CelebrateTransformed<LoveBonusAnim>(Templates + "CharaLoveBonusCanvas.prefab", anim => anim.UpdateView(data.love_lv));
        var result = new PopupCharaDetailLoveLvResultModel(chosen.Choice.Now.Level, data.love_lv, data.max_love_lv, chosen.Gain);
        if ((await Ask<PopupCharaDetailLoveLvResultPresenter>(result)).BtnId == PopupCharaDetailLoveLvResultModel.Scenario)
            await LeaveFor(Presenter.Story, new StoryPresenterElementsModel(StoryModeType.Unit, ShownId, ScenarioId: 0));
    }
}
