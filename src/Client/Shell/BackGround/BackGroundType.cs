namespace VEM.BackGround;

/// <summary>The kinds of screens that have their own background. The server chooses its picture.</summary>
public enum BackGroundType
{
    None = 0,
    Quest = 1,
    Gacha = 2,
    Home = 3,
    Preparation = 4,
    Story = 5,
    Shop = 6,
    Max = 7,
}
