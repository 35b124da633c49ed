namespace VEM.Character;

/// <summary>The detail screen of an owned sister, on which the player raises her skills, and finally unlocks her extra ability.</summary>
[SubScreen(CharaSubPresenterType.SisterDetail, SisterDetailView.Template)]
public sealed class SisterDetailStatusPresenter(SisterDetailModel model, SisterDetailView view, IDetailHost host)
    : OwnedDetailPresenter<SisterDetailModel, SisterDetailView>(model, view, host)
{
    const string CelebrationPath = "Assets/Prefabs/View/Chara/Sister/SisterskillupCanvas.prefab";

    SisterDetailStatusView page = null!;
    SisterDetailStatusModel status = null!;

    protected override async Task Setup()
    {
        subTutorialType = SubTutorialSceneType.SisterStrength;
        await Refetch();
        if (!model.Ids.Contains(ShownId))
            Abandon();
        page = await ShowPage<SisterDetailStatusView>(SisterDetailStatusView.Template);
        await Task.WhenAll(EnterRoom(), view.UpdateSister(model.Sister));
        StopIfOver();
        view.UpdateTabs(null);
        view.SetAttentionActive(false);
        Draw();
    }

    protected override void SubscribeTriggers()
    {
        base.SubscribeTriggers();
        On(page.OnClickLevelBtn, press => Choose(() => status.Choices.Press(press.Skill, press.Button)), Se.Select);
        On(page.OnClickReset, () => Choose(status.Choices.Reset), Se.Cancel);
        On(page.OnClickItemIcon, item => OpenRewardDetail(item), Se.Select);
        On(page.OnClickAccept, OpenSisterStrengthen, Se.Decide);
        On(page.OnClickReleaseAbility, () => status.CanReleaseAbility ? OpenSisterStrengthen() : TellCondition(), Se.Decide);
    }

    protected override Task TurnTo(int id)
    {
        host.SetUnitIdValue(id);
        model.Select(id);
        Draw();
        return view.UpdateSister(model.Sister);
    }

    /// <summary>
    /// Fetches the sisters again. The stored answer may be out of date: it also contains the player's materials, and a character's growth
    /// may have used some of them.
    /// </summary>
    protected override async Task Refetch()
    {
        SisterEntity[] sisters =
            host is CharaRootModel
                ? await FetchRoster()
                : (await Fetch<TeamUnitListRepository>(ApiName.TeamUnitList)).result.sister_unit_list;
        model.InjectData(sisters.Select(SisterModel.Of));
        model.Select(ShownId);
    }

    /// <summary>
    /// Fetches the roster's sisters. The server marks a new sister only once, so the marks of those that the player hasn't looked at yet
    /// are restored.
    /// </summary>
    async Task<SisterEntity[]> FetchRoster()
    {
        var before = RepositoryClient.Get(ApiName.SisterList) as SisterListRepository;
        RepositoryClient.Remove(ApiName.SisterList);
        SisterEntity[] sisters = (await Fetch<SisterListRepository>(ApiName.SisterList)).result.sister_unit_list;
        int[] unseen = [.. (before?.result.sister_unit_list ?? []).Where(her => her.notice_flg.IsSet()).Select(her => her.sister_unit_id)];
        foreach (SisterEntity sister in sisters)
            sister.notice_flg =
                (!host.HasShown(sister.sister_unit_id) && (sister.notice_flg.IsSet() || unseen.Contains(sister.sister_unit_id))) ? 1 : 0;
        return sisters;
    }

    protected override void Draw()
    {
        status = new SisterDetailStatusModel(model.Sister);
        ShowHeader();
        view.UpdateName(model.Sister);
        page.UpdateView(status);
    }

    void Choose(Action change)
    {
        change();
        page.UpdateView(status);
    }

    Task TellCondition()
    {
        SisterExSupportSkillModel ability = model.Sister.ExSupportSkillModel;
        string text = $"アクティブスキル・チームスキル両方のLV10到達で解放\n\n「{ability.SkillName}」\n{ability.SkillDetail}";
        return Explain("確認", text);
    }

    async Task OpenSisterStrengthen()
    {
        if ((await Ask<PopupSisterStrengthenPresenter>(new PopupSisterStrengthenModel(status))).BtnId == DialogButton.Yes)
            await OnExecSisterSkill();
    }

    async Task OnExecSisterSkill()
    {
        bool isRelease = status.CanReleaseAbility;
        bool[] raised = [.. status.StatusSkillModelList.Select(skill => skill.LevelBefore > 0)];
        await TakeStep(ApiName.SisterStrengthenExec, status.Request());
        await Celebrate<SisterSkillUpAnim>(CelebrationPath, celebration =>
        {
            if (isRelease)
                celebration.ShowRelease(model.Sister.ExSupportSkillModel);
            else
                celebration.UpdateView(model.Sister, raised);
        });
        if (status.CanReleaseAbility)
            await OpenDialogPopup("確認", "能力解放が可能になりました");
    }
}
