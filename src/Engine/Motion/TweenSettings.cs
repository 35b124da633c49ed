namespace VEM.Engine;

public enum TweenLoop
{
    None,

    /// <summary>Restarts from the beginning, endlessly.</summary>
    Loop,

    /// <summary>Moves back and forth, endlessly.</summary>
    PingPong,
}

/// <summary>How a value changes from its start to its end.</summary>
public readonly record struct TweenSettings(
    float Time,
    float Delay = 0,
    Ease Ease = Ease.OutExpo,
    TweenLoop Loop = TweenLoop.None,
    bool RealTime = false,
    Action? OnComplete = null
);
