namespace VEM.Team;

public enum eStageCostType
{
    Stamina = 0,
    ChallengeNum = 1,

    /// <summary>The cost is an item, or there is none.</summary>
    Non = 2,
}

/// <summary>The cost of one run of a stage, and how much of it the player has.</summary>
public sealed record SortieCost(eStageCostType Type, int Held, int Need)
{
    public static SortieCost Free => new(eStageCostType.Non, 0, 0);

    /// <summary>The path of the picture of the item that is spent; "" for none.</summary>
    public string IconPath { get; private init; } = "";

    /// <summary>The text that is shown instead of a picture.</summary>
    public string Caption { get; init; } = "";

    /// <summary>The message for a player who can't pay. If it is set, the start button stays enabled and shows this message.</summary>
    public string ShortageText { get; init; } = "";

    /// <summary>The cost of a skipped run, if it is lower than the cost of a battle.</summary>
    public int? SkipNeed { get; init; }

    public bool IsEnough => Held >= Need;

    /// <summary>
    /// What remains after the run. A number of challenges stops at 0; other costs become negative if the player can't pay.
    /// </summary>
    public int Left => Type == eStageCostType.ChallengeNum ? Math.Max(0, Held - Need) : Held - Need;

    public static SortieCost Stamina(int need) => new(eStageCostType.Stamina, HeaderController.GetModel().Stamina.GetCountValue(), need);

    public static SortieCost Challenges(int left) => new(eStageCostType.ChallengeNum, left, Need: 1) { Caption = "挑戦回数" };

    public static SortieCost Item(UnlockCostItemEntity item) =>
        Item(ItemModel.GetPath(item.illust_id, (int)ItemType.Item, (int)ItemThumbType.L), item.have_count, item.cost_count, item.item_name);

    /// <param name="name">The item's name, for the message that there are too few; "" for no message.</param>
    public static SortieCost Item(string iconPath, int held, int need, string name) =>
        new(eStageCostType.Non, held, need) { IconPath = iconPath, ShortageText = name == "" ? "" : $"「{name}」が足りません" };

    /// <summary>Adds to <see cref="ShortageText"/> that the event gives more of the item every day.</summary>
    public SortieCost FilledDaily() => From("開催中は毎日とどきます");

    /// <param name="source">Where the player can get more; it is added to <see cref="ShortageText"/>.</param>
    public SortieCost From(string source) => this with { ShortageText = $"{ShortageText}\n{source}" };
}
