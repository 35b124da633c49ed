namespace VEM.Title;

/// <summary>The client's check of link passwords: only their length. The server also checks the characters.</summary>
static class LinkPasswordRule
{
    public const int LimitCountMin = 8;
    public const int LimitCountMax = 12;

    public static bool IsLimitPassword(string password) => password.Length is >= LimitCountMin and <= LimitCountMax;
}
