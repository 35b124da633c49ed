namespace VEM.Title;

/// <summary>What the client itself knows of link passwords; the server looks at their characters too.</summary>
static class LinkPasswordRule
{
    public const int LimitCountMin = 8;
    public const int LimitCountMax = 12;

    public static bool IsLimitPassword(string password) => password.Length is >= LimitCountMin and <= LimitCountMax;
}
