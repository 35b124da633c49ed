namespace VEM.Events;

/// <summary>The tabs of a theme event.</summary>
public enum ThemeEventSubListType
{
    Normal = 0,
    Challenge = 1,
}
