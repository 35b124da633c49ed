namespace VEM.Home;

/// <summary>The server counts the same kinds from 1.</summary>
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

/// <summary>What a touch of a piece asks for.</summary>
public enum JukeboxListButtonType
{
    Play = 0,

    /// <summary>To be the home screen's music.</summary>
    Request = 1,
}

public enum PopupJukeboxModelButtons
{
    Close = 0,
}
