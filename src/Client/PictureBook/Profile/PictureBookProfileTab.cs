namespace VEM.PictureBook;

/// <summary>The two lists of a profile: the voices, and the animations. For the server, the first one is 1.</summary>
public enum PictureBookProfileTab
{
    Voice = 0,
    Direction = 1,
}
