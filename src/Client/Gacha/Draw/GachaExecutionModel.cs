namespace VEM.Gacha;

/// <summary>The steps in which the result of a gacha draw is presented.</summary>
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
