using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>A change to the server's next answer, for tests of how a client takes it.</summary>
public sealed record Interference
{
    /// <summary>Another HTTP status than 200.</summary>
    public int? Status { get; init; }

    /// <summary>Sent instead of the answer.</summary>
    public string? Body { get; init; }

    /// <summary>Changes the envelope before it is sent.</summary>
    public Action<CommonRepository>? Envelope { get; init; }

    /// <summary>Is answered in place of what the endpoint would do.</summary>
    public Refusal? Refusal { get; init; }

    /// <summary>Breaks the connection off instead of answering.</summary>
    public bool BreakOff { get; init; }
}
