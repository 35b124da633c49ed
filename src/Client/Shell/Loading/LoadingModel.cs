namespace VEM.Loading;

public enum LoadingType
{
    None = -1,

    /// <summary>Covers the whole screen, with its own transition.</summary>
    Full = 0,

    /// <summary>Dims the screen, for short waits.</summary>
    Simple = 1,
    Max = 2,
}

/// <summary>A request for the loading overlay.</summary>
public interface ILoading
{
    LoadingType Type { get; }
}

public sealed class LoadingModel(LoadingType type) : ILoading
{
    public LoadingType Type => type;
}
