namespace VEM.Rewards;

/// <summary>The kinds of rewards. The kind decides what a touch of the reward opens.</summary>
public enum RewardType
{
    None = 0,
    Item = 1,
    Chara = 2,
    Equip = 3,
    Sister = 4,
    IconFrame = 5,
}
