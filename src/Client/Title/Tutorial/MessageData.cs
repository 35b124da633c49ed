namespace VEM.Title;

public enum MessagePosition
{
    Top = 0,
    Bottom = 1,

    /// <summary>In the place of a header that has only its title, so that all below it can be seen.</summary>
    Header = 2,
}

public enum CursorDirection
{
    Up = 0,
    Down = 1,
}

/// <summary>One thing that the tutorial says, points at, or both.</summary>
public sealed class MessageData
{
    public string Message { get; set; } = "";

    /// <summary>The character who says it.</summary>
    public int Speaker { get; set; } = 1008001;
    public MessagePosition Position { get; set; }

    /// <summary>Milliseconds before the message shows.</summary>
    public int MessageDelayTime { get; set; }

    /// <summary>Where the cursor stands, when it follows no object; null where there is no cursor.</summary>
    public float[]? CursorPosition { get; set; }

    /// <summary>The way in which the cursor points.</summary>
    public CursorDirection Direction { get; set; }

    /// <summary>The object that the cursor follows, by name or by path.</summary>
    public string ObjectName { get; set; } = "";

    /// <summary>Milliseconds before the cursor shows.</summary>
    public int CursorDelayTime { get; set; }
}
