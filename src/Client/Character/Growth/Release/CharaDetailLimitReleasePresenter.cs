/*
 * Loads the limit data of the shown character, draws it on the page and carries out the raise.
 * InjectModel has to fill the data before UpdateView wraps it in a model, and the click handlers
 * read both fields when they run. A raise goes from the question through the request to the
 * celebration.
 */
namespace VEM.Character;

/// <summary>The tab on which a character's level limit is raised.</summary>
[SubScreen(CharaSubPresenterType.LimitRelease, CharaDetailView.Template)]
public sealed class CharaDetailLimitReleasePresenter(CharaDetailModel model, CharaDetailView view, IDetailHost host)
    : GrowthTabPresenter<CharaDetailLimitReleaseView>(
        CharaDetailTabType.LimitRelease,
        CharaDetailLimitReleaseView.Template,
        model,
        view,
        host
    )
{
    /// <summary>The id of the quest that gives a character's materials is this number plus her attribute.</summary>
    const int AttributeQuests = 70000;

    LvLimitDataResultEntity data = null!;
    CharaDetailLimitReleaseModel release = null!;

    protected override async Task InjectModel() =>
        data = (await Fetch(ApiName.LvLimitData, new LvLimitDataRequestEntity { unit_id = ShownId })).result;

    /// <summary>
    /// Each drawing needs a new model, because a model computes NeedItems once and would keep the
    /// cost of the old data.
    /// </summary>
    protected override void UpdateView() => Page.UpdateView(release = new(data));

    protected override void SubscribeTriggers()
    {
        base.SubscribeTriggers();
        On(Page.OnClickQuest, GotoQuest);
        On(Page.OnClickItemIcon, item => OpenRewardDetail(item), Se.Select);
        On(Page.OnClickExec, Release, Se.Decide);
    }

    Task GotoQuest() =>
        GotoMaterialQuest(
            data.is_release_contents,
            data.contents_unlock_condition_text,
            AttributeQuests + Unit.Attribute,
            SearchQuestType.Limit
        );

    async Task Release()
    {
        if (!await Confirm(new("上限解放", $"以下の素材を使って、\nレベル上限を{release.AfterLimitLv}に解放しますか？", release.NeedItems)))
            return;
        // The count sent is the next step's limit count minus the present one, so going from 1 to
        // 2 sends 1.
        var done = await TakeStep(
            ApiName.LvLimitExec,
            new LevelLimitExecRequestEntity { unit_id = ShownId, exec_count = release.LevelUpCount }
        );
        // The animation takes its numbers from the reply to the request, not from the preview in
        // the model.
        await CelebrateTransformed<LevelLimitAnim>(Templates + "CharaLimitReleaseCanvas.prefab", anim =>
            anim.UpdateView(done.result.lv_limit_count, done.result.max_lv)
        );
    }
}
