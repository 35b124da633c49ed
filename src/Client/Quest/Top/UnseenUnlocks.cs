namespace VEM.Quest;

/// <summary>
/// The families of quests whose locks the player has yet to see break. The server tells an unlock once, to whoever asks first,
/// and after a battle that is a list of stages. So it is kept here, across screens and runs, until the quest top has shown it.
/// </summary>
public static class UnseenUnlocks
{
    const SaveManager.Key Key = SaveManager.Key.UnseenQuestUnlocks;

    static SaveManager Store => GameManager.Instance.SaveManager;

    public static bool Contains(QuestType family) => (Store.GetValue(Key) & BitOf(family)) != 0;

    public static void Note(QuestTopResultEntity top) =>
        Keep(
            top.Families()
                .Where(each => each.Content.is_first_unlock > 0)
                .Aggregate(Store.GetValue(Key), (bits, each) => bits | BitOf(each.Family))
        );

    public static void Clear() => Keep(0);

    static int BitOf(QuestType family) => 1 << (int)family;

    static void Keep(int bits)
    {
        if (bits == Store.GetValue(Key))
            return;
        Store.SetValue(Key, bits);
        Store.Save();
    }
}
