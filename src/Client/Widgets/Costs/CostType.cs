namespace VEM.Widgets;

public enum CostType
{
    None = 0,
    Stone = 1,
    Item = 2,
    Gacha = 4,
    PaidStone = 99,
    Max = 100,
}
