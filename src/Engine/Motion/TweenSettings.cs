namespace VEM.Engine;

public enum TweenLoop
{
    None,

    /// <summary>Starts again from the beginning, without end.</summary>
    Loop,

    /// <summary>Goes back and forth, without end.</summary>
    PingPong,
}

/// <summary>How a value moves from one end to the other.</summary>
public readonly record struct TweenSettings(
    float Time,
    float Delay = 0,
    Ease Ease = Ease.OutExpo,
    TweenLoop Loop = TweenLoop.None,
    bool RealTime = false,
    Action? OnComplete = null
);
