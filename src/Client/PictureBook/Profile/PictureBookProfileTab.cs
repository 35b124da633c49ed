namespace VEM.PictureBook;

/// <summary>The two lists of a profile: the voices, and the animations. The server's values are higher by 1.</summary>
public enum PictureBookProfileTab
{
    Voice = 0,
    Direction = 1,
}
