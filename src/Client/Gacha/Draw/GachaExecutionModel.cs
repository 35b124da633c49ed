namespace VEM.Gacha;

/// <summary>The steps of a draw's presentation.</summary>
public enum GachaExcSequence
{
    /// <summary>The result stands, or nothing has begun.</summary>
    None,
    PreStert,
    GachaMoviePlay,
    GachaChara,
    GachaResult,
    Return,
}

public sealed class GachaExecutionModel : ModelBase
{
    public ReactiveProperty<GachaExcSequence> Sequence { get; } = new();
}
