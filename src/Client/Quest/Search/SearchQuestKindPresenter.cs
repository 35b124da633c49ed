namespace VEM.Quest;

/// <summary>
/// A list of the quests or stages within one kind of patrol or practice. Above the list, the player sees how many runs are left today, and
/// can recover some.
/// </summary>
public abstract class SearchQuestKindPresenter(QuestListModel model, QuestListView view, QuestRootModel root, QuestRootView rootView)
    : SearchQuestListPresenter(model, view, root, rootView)
{
    protected SearchQuestListContentsListEntity Kind { get; private set; } = new();
    protected QuestSubListModel Quests => model.ListOf(Kind.quest_type)!;

    protected sealed override async Task Setup()
    {
        bool isFresh = Scene.SearchQuestRepository is null;
        SearchQuestListRepository list = Scene.SearchQuestRepository ?? await FetchList();
        // If the player arrives from a battle or a link and has no runs left, open the list of kinds instead. This isn't necessary if only
        // the increased rewards are used up.
        if (Scene.SelectedSearchKind is not { is_unlock: > 0, quest_list: [_, ..] } kind || (isFresh && IsUsedUp(kind)))
        {
            Scene.SetSubPresenterType(QuestSubPresenterType.SearchQuestTopList);
            return;
        }
        Kind = kind;
        model.InjectData(list, kind.quest_type);
        await ShowKind();
    }

    static bool IsUsedUp(SearchQuestListContentsListEntity kind) =>
        kind.effective_count == 0 && kind.play_count_type == (int)SearchQuestCountType.Challenge;

    protected abstract Task ShowKind();

    /// <param name="plateId">The id of the kind or the quest whose picture is above the rows.</param>
    protected async Task ShowRows(int plateId, QuestSubListModel rows, ListView.eItemType rowKind, int number)
    {
        await ShowSurroundings(Kind.quest_type);
        view.ArrangeForSearch(SearchQuestPlates.PathOf(plateId));
        view.SetCampaignText(Kind.campaign_list, Scene.QuestId, Scene.SelectDifficultyType);
        view.InitializeList(rows, rowKind, number);
        ShowCount();
    }

    protected override void SubscribeTriggers() => On(view.CountPanel.OnClickRecovery, OfferRecovery, Se.Select);

    void ShowCount() =>
        view.CountPanel.Show(
            (SearchQuestCountType)Kind.play_count_type,
            Kind.effective_count,
            Kind.limit_count,
            canRecover: Kind.recovery_data.have_count > 0
        );

    Task OfferRecovery()
    {
        if (Kind.effective_count >= Kind.limit_count || Kind.remain_recovery_count <= 0)
            return CountLimitMessage();
        var popup = new PopupSearchRecoveryModel(Kind);
        return ShowWhile<PopupSearchRecoveryPresenter>(popup, async pressed =>
        {
            if (pressed.BtnId == DialogButton.Yes)
                await Recover(popup);
            return false;
        });
    }

    async Task Recover(PopupSearchRecoveryModel popup)
    {
        var request = new SearchQuestRecoveryRequestEntity { quest_type = Kind.quest_type, exe_count = popup.UseNum.CurrentValue };
        ApiName endpoint = IsPatrol ? ApiName.SearchQuestRecovery : ApiName.PracticeQuestRecovery;
        if (await TryFetch(endpoint, request) is not { } answer)
        {
            // The counts may have begun anew at midnight.
            await FetchList();
            Kind = Scene.SelectedSearchKind ?? Kind;
            ShowCount();
            return;
        }
        Scene.SetSearchQuestRecovery(answer, Kind.quest_type);
        ShowCount();
        await OpenDialogPopup(TextManager.GetText(TextType.CONFIRM), $"{popup.CountName}を回復しました");
    }

    Task CountLimitMessage() => Explain(TextManager.GetText(Title), "これ以上回復することはできません。");
}
