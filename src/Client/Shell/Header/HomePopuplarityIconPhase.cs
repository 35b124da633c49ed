namespace VEM.Header;

/// <summary>The phases of the popularity vote.</summary>
public enum HomePopuplarityIconPhase
{
    None = 0,
    Open = 1,
    Counting = 2,
    Result = 3,
}
