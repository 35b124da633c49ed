namespace VEM.Header;

/// <summary>How far the popularity vote has come.</summary>
public enum HomePopuplarityIconPhase
{
    None = 0,
    Open = 1,
    Counting = 2,
    Result = 3,
}
