namespace VEM.SceneManagement;

// Requests and popups about stages, for all kinds of quests.
public abstract partial class ActionPresenter
{
    /// <summary>Fetches the kinds of quests with their campaigns, and saves which kinds were newly unlocked.</summary>
    protected async Task<QuestTopResultEntity> FetchQuestTop()
    {
        QuestTopResultEntity top = (await Fetch<QuestTopRepository>(ApiName.QuestTop)).result;
        UnseenUnlocks.Note(top);
        return top;
    }

    /// <summary>Like <see cref="FetchQuestTop"/>, but uses the server's last answer if there is one.</summary>
    protected async Task<QuestTopResultEntity> KnownQuestTop() =>
        (RepositoryClient.Get(ApiName.QuestTop) as QuestTopRepository)?.result ?? await FetchQuestTop();

    /// <summary>Shows an enemy with all its skills, including special ones.</summary>
    protected Task OpenEnemyDetail(QuestStageEnemyEntity enemy, bool isDamageChallenge = false) =>
        Ask<PopupEnemyDetailPresenter>(new PopupEnemyDetailModel(enemy) { WithSpSkills = true, IsDamageChallenge = isDamageChallenge });

    /// <returns>Whether the player agrees to spend the item.</returns>
    protected async Task<bool> AskBossUnlock(UnlockCostItemEntity item) =>
        (await Ask<PopupQuestCompCheckItemPresenter>(new PopupQuestCompCheckItemModel(item))).BtnId == DialogButton.Yes;

    /// <returns>How many runs the player wants to skip; 0 for none.</returns>
    protected async Task<int> AskSkipCount(SkipPrice price, string stageName = "")
    {
        var skip = new PopupStageSkipModel(price, stageName);
        return (await Ask<PopupStageSkipPresenter>(skip)).BtnId == DialogButton.Yes ? skip.UseNum.CurrentValue : 0;
    }
}
