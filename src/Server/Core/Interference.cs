using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>A change to the server's next answer, to test how a client handles it.</summary>
public sealed record Interference
{
    /// <summary>Another HTTP status than 200.</summary>
    public int? Status { get; init; }

    /// <summary>Sent instead of the answer.</summary>
    public string? Body { get; init; }

    /// <summary>Changes the envelope before it is sent.</summary>
    public Action<CommonRepository>? Envelope { get; init; }

    /// <summary>The answer, instead of calling the endpoint.</summary>
    public Refusal? Refusal { get; init; }

    /// <summary>Whether the connection is closed without an answer.</summary>
    public bool BreakOff { get; init; }
}
