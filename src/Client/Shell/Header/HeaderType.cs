namespace VEM.Header;

/// <summary>The two layouts of the header.</summary>
public enum HeaderType
{
    /// <summary>For the home screen.</summary>
    First = 0,

    /// <summary>For every other screen.</summary>
    Other = 1,
}
