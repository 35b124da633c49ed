namespace VEM.Battle;

/// <summary>The sounds of the battle's menus and results.</summary>
static class MenuSe
{
    public const string Rank = "SE_1004";
    public const string TopRank = "SE_1005";
    public const string Winner = "SE_1017";
    public const string Reward = "SE_2012";
    public const string LevelUp = "SE_2101";
    public const string Next = "SE_2112";
    public const string Open = "SE_2113";
    public const string Close = Se.BattleCancel;
}
