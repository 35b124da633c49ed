namespace VEM.Quest;

// The data that the lists of patrols and practices share.
public sealed partial class QuestRootModel
{
    /// <summary>The server's last answer with the list of all patrols or practices.</summary>
    public SearchQuestListRepository? SearchQuestRepository { get; set; }
    public ApiName SearchListEndpoint => RootQuestType == QuestType.Patrol ? ApiName.PatrolQuestList : ApiName.PracticeQuestList;
    public SearchQuestListContentsListEntity? SelectedSearchKind => SearchKind(SelectSearchType);
    public QuestTopStartPopupType QuestTopStartPopup { get; set; }

    /// <summary>
    /// The stages that the player has chosen for the daily skip. They are stored here while the player visits the exchange or a sister's
    /// details.
    /// </summary>
    public IReadOnlyList<IListItemModel>? QuestSkipDataList { get; set; }

    /// <summary>
    /// Updates how many runs are left today in a kind of patrol or practice, after the player has recovered some with items.
    /// </summary>
    public void SetSearchQuestRecovery(SearchQuestRecoveryRepository response, int questType)
    {
        if (SearchKind(questType) is not { } kind)
            return;
        kind.effective_count = response.result.effective_count;
        kind.remain_recovery_count = response.result.remain_recovery_count;
        kind.recovery_data = response.result.recovery_data;
    }

    /// <summary>Sets how many runs are left today in a kind of patrol or practice.</summary>
    public void UpdateSearchRepository(int questType, int effectiveCount) => SearchKind(questType)?.effective_count = effectiveCount;

    SearchQuestListContentsListEntity? SearchKind(int questType) =>
        SearchQuestRepository?.result.contents_list.FirstOrDefault(kind => kind.quest_type == questType);

    public string GetSearchQuestBalloonText(int id) =>
        (SearchQuestType)id switch
        {
            SearchQuestType.Exp => "OrvaneのLVアップ素材を\n手に入れましょう",
            SearchQuestType.Money => "ルクスを大量に獲得できますよ",
            SearchQuestType.Limit => "Orvaneの上限解放素材を\n手に入れましょう",
            SearchQuestType.Skil => "EXスキルの強化素材を\n手に入れましょう",
            SearchQuestType.Equep => "装備の強化素材を\n手に入れましょう",
            _ when RootQuestType == QuestType.Patrol => "町の平和を守るため、\nパトロールに出発しましょう！",
            _ => "合同演習で更なる強化を\n目指しましょう！",
        };
}
