namespace VEM.Quest;

/// <summary>
/// The kinds of quests whose unlock animation hasn't been shown yet. The server reports each unlock only once, often to another screen, so
/// they are saved until the quests' main screen has shown the animation.
/// </summary>
public static class UnseenUnlocks
{
    const SaveManager.Key Key = SaveManager.Key.UnseenQuestUnlocks;

    static SaveManager Store => GameManager.Instance.SaveManager;

    public static bool Contains(QuestType family) => (Store.GetValue(Key) & BitOf(family)) != 0;

    public static void Note(QuestTopResultEntity top) =>
        Keep(
            top.Families()
                .Where(each => each.Content.is_first_unlock.IsSet())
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
