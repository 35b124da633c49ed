namespace VEM.Team;

public enum eStageCostType
{
    Stamina = 0,
    ChallengeNum = 1,

    /// <summary>An item, or nothing at all.</summary>
    Non = 2,
}

/// <summary>What one run of a stage costs, and how much of it the player has.</summary>
public sealed record SortieCost(eStageCostType Type, int Held, int Need)
{
    public static SortieCost Free => new(eStageCostType.Non, 0, 0);

    /// <summary>The picture of the item that pays; "" for none.</summary>
    public string IconPath { get; private init; } = "";

    /// <summary>What stands in the place of a picture.</summary>
    public string Caption { get; init; } = "";

    /// <summary>With this the start button answers although too little is held, and tells why it does not start.</summary>
    public string ShortageText { get; init; } = "";

    /// <summary>What a skipped run takes, where that is less than a battle does.</summary>
    public int? SkipNeed { get; init; }

    public bool IsEnough => Held >= Need;

    /// <summary>What is left after the run. Only a count stops at 0.</summary>
    public int Left => Type == eStageCostType.ChallengeNum ? Math.Max(0, Held - Need) : Held - Need;

    public static SortieCost Stamina(int need) => new(eStageCostType.Stamina, HeaderController.GetModel().Stamina.GetCountValue(), need);

    public static SortieCost Challenges(int left) => new(eStageCostType.ChallengeNum, left, Need: 1) { Caption = "挑戦回数" };

    public static SortieCost Item(UnlockCostItemEntity item) =>
        Item(
            ItemModel.GetPath(item.illust_id, (int)ItemType.Item, (int)ItemThumbType.L, "1", "1"),
            item.have_count,
            item.cost_count,
            item.item_name
        );

    /// <param name="name">The player is told by it what is missing.</param>
    public static SortieCost Item(string iconPath, int held, int need, string name) =>
        new(eStageCostType.Non, held, need) { IconPath = iconPath, ShortageText = name == "" ? "" : $"「{name}」が足りません" };

    /// <summary>For an item that an event fills up every day: whoever is short of it reads when there is more.</summary>
    public SortieCost FilledDaily() => From("開催中は毎日とどきます");

    /// <param name="source">Whoever is short of the item reads where there is more.</param>
    public SortieCost From(string source) => this with { ShortageText = $"{ShortageText}\n{source}" };
}
