namespace VEM.Tutorial;

public enum MessagePosition
{
    Top = 0,
    Bottom = 1,

    /// <summary>At the position of the header, so that everything below it can be seen.</summary>
    Header = 2,
}

public enum CursorDirection
{
    Up = 0,
    Down = 1,
}

/// <summary>One step of the tutorial's guide: a message, a cursor, or both.</summary>
public sealed class MessageData
{
    public string Message { get; set; } = "";

    /// <summary>The id of the character who says the message.</summary>
    public int Speaker { get; set; } = 1008001;
    public MessagePosition Position { get; set; }

    /// <summary>The delay before the message appears, in milliseconds.</summary>
    public int MessageDelayTime { get; set; }

    /// <summary>The position of the cursor; null if it follows an object, or if the step has no cursor.</summary>
    public float[]? CursorPosition { get; set; }

    /// <summary>The direction in which the cursor points.</summary>
    public CursorDirection Direction { get; set; }

    /// <summary>The object that the cursor follows: its name or its path.</summary>
    public string ObjectName { get; set; } = "";

    /// <summary>The delay before the cursor appears, in milliseconds.</summary>
    public int CursorDelayTime { get; set; }
}
