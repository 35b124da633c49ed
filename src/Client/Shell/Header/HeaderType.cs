namespace VEM.Header;

/// <summary>The two layouts of the header.</summary>
public enum HeaderType
{
    /// <summary>The layout of the home screen.</summary>
    First = 0,

    /// <summary>The layout of all other screens.</summary>
    Other = 1,
}
