namespace VEM.Quest;

/// <summary>One icon of the lists that show a stage's enemies and rewards, or what lies in the warehouse.</summary>
public sealed partial class PopupQuestDetailListItemModel : IListItemModel
{
    /// <summary>What the number under the icon means.</summary>
    public enum eCountType
    {
        Non = -1,
        HaveCount = 0,
        Level = 1,
        MAX = 2,
    }

    readonly ReactiveProperty<int> id = new(0);
    readonly ReactiveProperty<string> name = new("");
    readonly ReactiveProperty<string> detail = new("");
    readonly ReactiveProperty<int> iconType = new(0);
    readonly ReactiveProperty<string> path = new("");
    readonly ReactiveProperty<int> count = new(0);
    readonly ReactiveProperty<int> max = new(0);
    readonly ReactiveProperty<int> rarity = new(0);
    readonly ReactiveProperty<int> conditionRank = new(0);
    readonly ReactiveProperty<bool> isReceive = new(false);
    readonly ReactiveProperty<int> attribute = new(0);
    readonly ReactiveProperty<int> role = new(0);
    readonly ReactiveProperty<bool> isBoss = new(false);
    readonly ReactiveProperty<int> bottomCount = new(0);
    readonly ReactiveProperty<eCountType> bottomCountType = new(eCountType.HaveCount);
    readonly ReactiveProperty<int> equipType = new(0);
    readonly ReactiveProperty<string> illustId = new("");
    readonly ReactiveProperty<int> haveCount = new(0);
    readonly ReactiveProperty<int> rewardCount = new(0);
    readonly ReactiveProperty<int> rewardType = new(0);
    readonly ReactiveProperty<int> isGroupItem = new(0);
    readonly ReactiveProperty<string> remainingTime = new("");
    readonly ReactiveProperty<int> gachaId = new(0);
    bool disposed;

    public int Type => 0;
    public ReadOnlyReactiveProperty<int> Id => id;
    public ReadOnlyReactiveProperty<string> Name => name;
    public ReadOnlyReactiveProperty<string> Detail => detail;

    /// <summary>1 an item, 2 a character, 3 a piece of equipment.</summary>
    public ReadOnlyReactiveProperty<int> TabType => iconType;

    /// <summary>What stands in the picture's path between folder and ending.</summary>
    public ReadOnlyReactiveProperty<string> Path => path;
    public ReadOnlyReactiveProperty<int> Count => count;
    public ReadOnlyReactiveProperty<int> Max => max;
    public ReadOnlyReactiveProperty<int> Rarity => rarity;

    /// <summary>The clear rank that a reward asks for.</summary>
    public ReadOnlyReactiveProperty<int> ConditionRank => conditionRank;
    public ReadOnlyReactiveProperty<bool> IsRecieve => isReceive;
    public ReadOnlyReactiveProperty<int> Attribute => attribute;
    public ReadOnlyReactiveProperty<int> Role => role;
    public ReadOnlyReactiveProperty<bool> IsBoss => isBoss;
    public ReadOnlyReactiveProperty<int> BottomCount => bottomCount;
    public ReadOnlyReactiveProperty<eCountType> BottomCountType => bottomCountType;
    public ReadOnlyReactiveProperty<int> EquipType => equipType;
    public ReadOnlyReactiveProperty<string> IllustId => illustId;
    public ReadOnlyReactiveProperty<int> HaveCount => haveCount;
    public ReadOnlyReactiveProperty<int> RewardCount => rewardCount;
    public ReadOnlyReactiveProperty<int> RewardType => rewardType;

    /// <summary>Above 0 for an item that holds others.</summary>
    public ReadOnlyReactiveProperty<int> IsGroupItem => isGroupItem;
    public ReadOnlyReactiveProperty<string> RemainingTime => remainingTime;

    /// <summary>The gacha that a ticket leads to.</summary>
    public ReadOnlyReactiveProperty<int> GachaId => gachaId;
    public int ThumbType { get; private set; } = (int)ItemThumbType.L;
    public DetailEquipDataEntity? EquipData { get; private set; }

    /// <summary>The path of the icon's picture.</summary>
    public string GetPath()
    {
        bool isKnown = iconType.Value is (int)ItemType.Item or (int)ItemType.Chara or (int)ItemType.Equip;
        string prefix = isKnown
            ? ItemModel.GetPrefix(iconType.Value, ThumbType)
            : ItemModel.GetPrefix((int)ItemType.Item, (int)ItemThumbType.S);
        return $"{prefix}{path.Value}.png";
    }

    public string GetCountText() => count.Value == 0 ? "" : $"{count.Value}";

    public string GetStringCountAndMax() => $"{count.Value}/{max.Value}";

    public void Dispose()
    {
        if (disposed)
            return;
        disposed = true;
        path.Dispose();
        count.Dispose();
        max.Dispose();
    }
}
