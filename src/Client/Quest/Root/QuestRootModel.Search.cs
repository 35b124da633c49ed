namespace VEM.Quest;

// The data that the lists of patrols and practices share.
public sealed partial class QuestRootModel
{
    /// <summary>The last answer with all patrols or practices.</summary>
    public SearchQuestListRepository? SearchQuestRepository { get; set; }
    public ApiName SearchListEndpoint => RootQuestType == QuestType.Patrol ? ApiName.PatrolQuestList : ApiName.PracticeQuestList;
    public SearchQuestListContentsListEntity? SelectedSearchKind => SearchKind(SelectSearchType);
    public QuestTopStartPopupType QuestTopStartPopup { get; set; }

    /// <summary>The chosen stages of the daily skip. They are kept while the player visits the exchange or a sister's details.</summary>
    public IReadOnlyList<IListItemModel>? QuestSkipDataList { get; set; }

    /// <summary>Updates a kind's daily count after the player has recovered some of it with items.</summary>
    public void SetSearchQuestRecovery(SearchQuestRecoveryRepository response, int questType)
    {
        if (SearchKind(questType) is not { } kind)
            return;
        kind.effective_count = response.result.effective_count;
        kind.remain_recovery_count = response.result.remain_recovery_count;
        kind.recovery_data = response.result.recovery_data;
    }

    /// <summary>Updates what is left of a kind's daily count.</summary>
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
