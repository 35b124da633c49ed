namespace VEM.Character;

/// <summary>The tab on which a character's two EX skills are raised. Both use the same materials.</summary>
[SubScreen(CharaSubPresenterType.ExSkill, CharaDetailView.Template)]
public sealed class CharaDetailExSkillPresenter(CharaDetailModel model, CharaDetailView view, IDetailHost host)
    : GrowthTabPresenter<CharaDetailExSkillView>(CharaDetailTabType.ExSkill, CharaDetailExSkillView.Template, model, view, host)
{
    const int SkillQuest = 70101;

    ExSkillStrengthenDataResultEntity data = null!;
    CharaDetailExSkillModel tab = null!;

    protected override async Task InjectModel()
    {
        var request = new ExSkillStrengthenDataRequestEntity { unit_id = ShownId };
        data = (await Fetch(ApiName.ExSkillStrengthenData, request)).result;
    }

    protected override void UpdateView() => Page.UpdateView(tab = new(data.skill_data_list, Unit));

    protected override void SubscribeTriggers()
    {
        base.SubscribeTriggers();
        On(Page.OnClickLevelBtn, press => Choose(press.Skill, press.Button), Se.Select);
        On(Page.OnClickReset, UpdateView, Se.Cancel);
        On(Page.OnClickItemIcon, item => OpenRewardDetail(item), Se.Select);
        On(Page.OnClickSkillDetail, () => Ask<PopupSkillDetailPresenter>(new PopupSkillDetailModel(tab.SkillModels)), Se.Select);
        On(Page.OnClickQuest, () =>
            GotoMaterialQuest(data.is_release_contents, data.contents_unlock_condition_text, SkillQuest, SearchQuestType.Skil)
        );
        On(Page.OnClickAccept, Strengthen, Se.Decide);
    }

    void Choose(int skill, LevelButtonType button)
    {
        tab.Choices.Press(skill, button);
        Page.UpdateView(tab);
    }

    async Task Strengthen()
    {
        var question = new PopupCharaDetailExSkillStrengthenModel(tab.SkillModels, tab.TotalCostItemModels);
        if ((await Ask<PopupCharaDetailExSkillStrengthenPresenter>(question)).BtnId != DialogButton.Yes)
            return;
        SkillModel[] raised = [.. tab.SkillModels.Where(skill => skill.IsLvUp)];
        await TakeStep(
            ApiName.ExSkillStrengthenExec,
            new ExSkillStrengthenExecRequestEntity { unit_id = ShownId, exec_strengthen_list = tab.StrengthenList }
        );
        await CelebrateTransformed<ExSkillStlengthnAnim>(Templates + "CharaExStrengthenCanvas.prefab", anim => anim.UpdateView(raised));
    }
}
