namespace VEM.Events;

/// <summary>The rewards of a damage challenge, which are on a second tab beside a reward track.</summary>
/// <param name="Lock">The condition that unlocks the challenge; null if it is unlocked.</param>
public sealed record RewardTrackChallenge(EnchantRewardListItemModel Rewards, string? Lock, bool IsShownFirst)
{
    public const int Tab = 1;
    const float FontSize = 19;

    public ListModel Rows { get; } = Rewards.Rows();
    public TabModel Tabs { get; } = TabsOf(Lock, IsShownFirst);
    public bool IsShown => Tabs.GetSelectedTabValue() == Tab;

    static TabModel TabsOf(string? locked, bool isShown)
    {
        var tabs = new TabModel();
        tabs.SetTabsValue([
            new TabItemModel(0, isUnlocked: true, !isShown, "討伐報酬", FontSize, ""),
            new TabItemModel(Tab, locked is null, isShown, "ダメチャレ報酬", FontSize, locked ?? ""),
        ]);
        return tabs;
    }
}
