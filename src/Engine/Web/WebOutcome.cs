namespace VEM.Engine;

public enum WebOutcome
{
    /// <summary>Not sent yet, or not finished.</summary>
    Running,
    Success,

    /// <summary>No answer: there was no connection, it was interrupted, or the server was silent for too long.</summary>
    ConnectionError,

    /// <summary>The server answered with an error status.</summary>
    ProtocolError,

    /// <summary>The answer has arrived but could not be saved.</summary>
    DataError,
}
