namespace VEM.Quest;

/// <summary>Gets the kinds of quests with their campaigns from the server.</summary>
public sealed class QuestKinds(ActionPresenter owner) : ActionPart(owner)
{
    /// <summary>Returns the server's last answer. Fetches it if there is none.</summary>
    public async Task<QuestTopResultEntity> Get() =>
        (RepositoryClient.Get(ApiName.QuestTop) as QuestTopRepository)?.result ?? await Refresh();

    /// <summary>Fetches the kinds again, and saves which of them were newly unlocked.</summary>
    public async Task<QuestTopResultEntity> Refresh()
    {
        QuestTopResultEntity top = (await Fetch<QuestTopRepository>(ApiName.QuestTop)).result;
        UnseenUnlocks.Note(top);
        return top;
    }
}
