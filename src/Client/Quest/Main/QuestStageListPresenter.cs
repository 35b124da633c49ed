namespace VEM.Quest;

/// <summary>
/// The main quest's list. It shows one chapter of one difficulty at a time, with its stages, which lead to the sortie screen.
/// </summary>
[SubScreen(QuestSubPresenterType.MainStageList, QuestListView.Template)]
public sealed class QuestStageListPresenter(QuestStageListModel model, QuestListView view, QuestRootModel root)
    : PresenterBase<QuestStageListModel, QuestListView>(model, view)
{
    /// <summary>The clear status of a chapter in which all stages have the best rank.</summary>
    const int Completed = 2;

    QuestContentEntity mainQuest = new();
    QuestListChapterListEntity chapter = new();

    protected override async Task Setup()
    {
        mainQuest = (await new QuestKinds(this).Get()).main;
        model.Take(await Fetch<QuestStageListRepository>(ApiName.MainStageList), WantedDifficulty);
        ShowBars(TextType.MAIN_QUEST, FooterBtnType.Quest);
        root.IsChallengeQuest = false;
        root.BoxGachaQuestId = root.RootQuestType == QuestType.Main ? model.Answer.box_gacha_quest_id : -1;
        root.CreateCampaingList(mainQuest);
        view.UseBg(QuestCategory.Main);
        await Show(GetLatestStage());
    }

    /// <summary>
    /// The difficulty that the player has last used in the main quest. One that was chosen in another kind of quest doesn't count.
    /// </summary>
    int WantedDifficulty =>
        root.SelectMainDifficultyType ?? (root.QuestCategory == QuestCategory.Main ? root.SelectDifficultyType : QuestListModel.Normal);

    QuestListChapterListEntity? GetLatestStage() =>
        (root.StageCondition > 0 ? model.ChapterWith(root.QuestId, root.StageId) : null) ?? model.ChapterInProgress();

    protected override void SubscribeTriggers()
    {
        // Hide the guide only now: the previous screen, to which she belongs, was visible until here.
        root.UseChara.Value = false;
        On(view.OnClickTab, SelectTab, Se.Select);
        On(view.OnTurn, Turn, Se.Select);
        On(view.List.OnClick, row => SelectStage(row.Id));
    }

    protected override async Task AfterOpen()
    {
        bool hasNewPages = model.Answer.show_sub_tutorial.IsSet();
        if (hasNewPages)
            GameManager.Instance.SetSubTutorialFlgs(SubTutorialSceneType.MainQuestSelect, false);
        await ShowSubTutorial(SubTutorialSceneType.MainQuestSelect, isindexLast: hasNewPages);
        await ShowUnlockList(model.Answer.unlock_list);
    }

    // Chapters -----------------------------------------------------------------------------------------------------

    /// <param name="next">The chapter to show. If it is null, the running action ends.</param>
    /// <param name="dir">1 if the chapter slides in as the next one, -1 as the previous one; 0 shows it without sliding.</param>
    async Task Show(QuestListChapterListEntity? next, int dir = 0)
    {
        if (next is null)
            Abandon();
        await Load<Sprite>(QuestChapterPageView.PictureOf(next));
        chapter = next;
        view.UpdateControls(model);
        view.Chapter.UpdateChapter(chapter, model.StagesOf(chapter), model.Leader, model.Chapters.Length, dir);
        view.InitializeList(model.StagesOf(chapter), ListView.eItemType.NormalQuestItem, model.StageToShow(chapter, root.StageId));
        view.SetCampaignText(mainQuest.campaign_list, chapter.quest_id, model.Difficulty);
        root.SelectMainDifficultyType = root.SelectDifficultyType = model.Difficulty;
        (root.ChapterId, root.StageId) = (chapter.quest_id, 0);
    }

    Task Turn(int dir) => model.ChapterBeside(chapter.quest_id, dir) is { } next && next != chapter ? Show(next, dir) : Task.CompletedTask;

    async Task SelectTab(int difficulty)
    {
        if (model.Tab.GetTabsValue().Find(tab => tab.Id == difficulty) is { IsLocked: true } locked)
        {
            TellWhyLocked(locked.LockConditionText);
            return;
        }
        int before = model.Difficulty;
        model.Tab.SetSelectedTabValue(difficulty);
        if ((model.OpenChapter(chapter.quest_id) ?? model.ChapterInProgress()) is { } next)
            await Show(next, dir: Math.Sign(difficulty - before));
        else
            model.Tab.SetSelectedTabValue(before);
    }

    // Stages -------------------------------------------------------------------------------------------------------

    async Task SelectStage(int stageId)
    {
        if (model.StagesOf(chapter).Find(stageId) is not { } stage)
            return;
        if (stage.IsLocked)
        {
            TellWhyLocked(stage.UnlockConditionText);
            return;
        }
        PlaySe(Se.Decide);
        bool asksFirst = stage.IsChallengeQuest && chapter.clear_status >= Completed;
        if (asksFirst && !await CheckDialogPopup("確認", chapter.challenge_popup_text))
            return;
        root.UseCampaignBtn.Value = false;
        root.QuestCategory = QuestCategory.Main;
        root.QuestId = chapter.quest_id;
        root.StageId = stageId;
        (root.StageCondition, root.IsChallengeQuest) = (chapter.clear_status, stage.IsChallengeQuest);
        root.SetSubPresenterType(QuestSubPresenterType.TeamTop);
    }

    // Leaving ------------------------------------------------------------------------------------------------------

    async Task ShowUnlockList(ContentsUnlockListEntity[] unlocked)
    {
        // `AskLink` returns `Presenter.Mission` for a link without a target. Don't open the missions then.
        if (await new UnlockNotice(this).AskLink(unlocked, nowhere: Presenter.Mission) is { Presenter: not Presenter.Mission } next)
            await ChangeScene(next, CreateHeaderHistoryModel(), isSimple: next.Presenter is not (Presenter.Home or Presenter.Gacha));
    }

    /// <summary>
    /// Returns the history entry that leads back to the shown chapter. The entry contains one of the chapter's stages, because the chapter
    /// is found by its stage.
    /// </summary>
    protected internal override HistoryModel CreateHeaderHistoryModel() =>
        new(
            Presenter.Quest,
            root.WayBack() with
            {
                QuestCategory = QuestCategory.Main,
                QuestId = root.ChapterId,
                StageId = chapter.stage_list.FirstOrDefault()?.stage_id ?? 0,
                StageCondition = 1,
            }
        );

    protected override async Task BackbuttonAction()
    {
        if (root.GetSkipHistory() == 0 && SceneController.GetLastHistory() is not null)
            await GoBack();
        root.SetSubPresenterType(QuestSubPresenterType.Top);
    }
}
