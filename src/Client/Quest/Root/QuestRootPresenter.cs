namespace VEM.Quest;

public sealed class QuestRootScope : ScreenScope<QuestRootModel, QuestRootView, QuestRootPresenter>;

/// <summary>
/// The quest scene. It reads the parameters with which it was opened, hosts the sub-screens of all quests and their teams, and handles the
/// campaign button.
/// </summary>
[SubScreen<TeamTopPresenter>(QuestSubPresenterType.TeamTop, "Assets/Prefabs/View/Team/Sortie/QuestTeamTop.prefab")]
[SubScreen<TeamCharaListPresenter>(QuestSubPresenterType.SelectUnit, TeamCharaListPresenter.Layout)]
[SubScreen<TeamCharaListPresenter>(QuestSubPresenterType.SelectSister, TeamCharaListPresenter.Layout)]
[SubScreen<CharaDetailStatusPresenter>(QuestSubPresenterType.Detail, CharaDetailView.Template)]
[SubScreen<CharaDetailStrengthenCharaPresenter>(QuestSubPresenterType.StrengthenChara, CharaDetailView.Template)]
[SubScreen<CharaDetailExSkillPresenter>(QuestSubPresenterType.ExSkill, CharaDetailView.Template)]
[SubScreen<CharaDetailLimitReleasePresenter>(QuestSubPresenterType.LimitRelease, CharaDetailView.Template)]
[SubScreen<CharaDetailLimitBreakPresenter>(QuestSubPresenterType.LimitBreak, CharaDetailView.Template)]
[SubScreen<CharaDetailEquipPresenter>(QuestSubPresenterType.Equip, CharaDetailView.Template)]
[SubScreen<CharaDetailLovePresenter>(QuestSubPresenterType.Love, CharaDetailView.Template)]
[SubScreen<SisterDetailStatusPresenter>(QuestSubPresenterType.SisterDetail, SisterDetailView.Template)]
[SubScreen<RewardCharaDetailPresenter>(QuestSubPresenterType.RewardDetail, CharaDetailView.Template)]
public sealed class QuestRootPresenter(QuestRootModel model, QuestRootView view)
    : RootPresenterBase<QuestRootModel, QuestRootView>(model, view)
{
    public const string Music = "BGM_H005";

    protected override async Task Setup()
    {
        var way = SceneController.CurrentPresenter?.PresenterElementsModel as QuestPresenterElementsModel;
        if (!FadeManager.Instance.IsFade)
            await FadeOut();
        if (GameManager.Instance.TutorialManager.IsProgression() && way?.QuestType != QuestSubPresenterType.TeamTop)
            await ReturnToTutorial();

        QuestScenery scenery = new QuestHandOver(model).Apply(way);
        bool hasOwnMusic = model.QuestCategory is QuestCategory.SubdueEvent or QuestCategory.FinisEvent || StartsMusic(model.Type.Value);
        await Task.WhenAll(
            scenery.Show(),
            view.Guide.Show(QuestRootModel.Chara),
            hasOwnMusic ? Task.CompletedTask : ScreenMusic.Play(Music)
        );
        Bind(model.UseChara, view.Guide.SetActive);
        Bind(model.Type, view.PlaceGuide);
        Bind(model.UseCampaignBtn, view.UpdateUseCampaignBtn);
        await Host(model.Type, view.roots);
    }

    /// <summary>Returns whether a sub-screen starts its music itself, because an event can have its own music.</summary>
    static bool StartsMusic(QuestSubPresenterType type) =>
        type is QuestSubPresenterType.TeamTop or QuestSubPresenterType.WorldRaidEventBossSelect || EventScreens.IsTop(type);

    protected override void SubscribeTriggers()
    {
        On(view.OnClickCampaign, OpenCampaignPopup, Se.Decide);
        Bind(view.OnHoverCampaign, view.UpdateCampaignAnim);
    }

    async Task OpenCampaignPopup()
    {
        view.UpdateCampaignAnim(isOn: false);
        var popup = new PopupCampaignModel(PopupLayer.First, PopupButtons.CrossAndClose, autoHide: true);
        popup.InjectData(model.CampaignModels);
        if ((await Ask<PopupCampaignPresenter>(popup)).BtnId == (int)PopupCampaignButtons.CampaignSelect)
            await OnClickSelectCampaign(popup.GetSelectedCampaignModel());
    }

    async Task OnClickSelectCampaign(ICampaignModel campaign)
    {
        if (FamilyOf((MoveType)campaign.MoveType) is not { } family)
            return;
        if (family is QuestType.Patrol or QuestType.Practice)
        {
            ApiName list = family == QuestType.Patrol ? ApiName.PatrolQuestList : ApiName.PracticeQuestList;
            model.SearchQuestRepository = await Fetch<SearchQuestListRepository>(list);
        }
        model.BeforeSubPresenterType = model.Type.Value;
        model.Enter(family);
    }

    protected internal override async Task GotoCharaDetail(int unitId, HistoryModel back)
    {
        await FadeOut();
        model.OpenRewardDetail(unitId);
    }

    static QuestType? FamilyOf(MoveType link) =>
        link switch
        {
            MoveType.Quest => QuestType.Main,
            MoveType.Patrol => QuestType.Patrol,
            MoveType.Practice => QuestType.Practice,
            MoveType.Fines => QuestType.Finis,
            MoveType.Event => QuestType.Event,
            _ => null,
        };
}
