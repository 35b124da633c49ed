namespace VEM.Home;

/// <summary>The types of music: with singing, or instrumental. The server counts them from 1.</summary>
public enum JukeboxMusicType
{
    vocal = 0,
    Inst = 1,
}

/// <summary>The tabs of the jukebox.</summary>
public enum JukeboxFilterType
{
    All = 0,
    vocal = 1,
    Inst = 2,
}

/// <summary>What a tap in a row does.</summary>
public enum JukeboxListButtonType
{
    Play = 0,

    /// <summary>Makes the piece the home screen's music.</summary>
    Request = 1,
}

public enum PopupJukeboxModelButtons
{
    Close = 0,
}
