namespace VEM.Gacha;

/// <summary>The sub-screens of the gacha scene.</summary>
public enum GachaPresenterType
{
    Top = 0,
    CharaDetail = 1,
    Execution = 2,
}
