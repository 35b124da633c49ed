namespace VEM.Gacha;

/// <summary>The steps of a draw's presentation.</summary>
public enum GachaExcSequence
{
    /// <summary>The result is shown, or nothing has started yet.</summary>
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
