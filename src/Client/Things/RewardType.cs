namespace VEM.Things;

/// <summary>The kinds of rewards; it decides which details a reward opens.</summary>
public enum RewardType
{
    None = 0,
    Item = 1,
    Chara = 2,
    Equip = 3,
    Sister = 4,
    IconFrame = 5,
}
