namespace VEM.Header;

public enum HomePopuplarityIconPhase
{
    None = 0,
    Open = 1,
    Counting = 2,
    Result = 3,
}
