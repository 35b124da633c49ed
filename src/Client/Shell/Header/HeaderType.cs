namespace VEM.Header;

/// <summary>Which of the header's two faces is shown.</summary>
public enum HeaderType
{
    /// <summary>That of the home screen.</summary>
    First = 0,

    /// <summary>That of every other screen.</summary>
    Other = 1,
}
