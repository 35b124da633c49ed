namespace VEM.Engine;

public enum WebOutcome
{
    /// <summary>Not sent yet, or still under way.</summary>
    Running,
    Success,

    /// <summary>No answer: no connection, a connection that broke, or too long a silence.</summary>
    ConnectionError,

    /// <summary>The server answered with an error status.</summary>
    ProtocolError,

    /// <summary>The answer arrived but could not be kept.</summary>
    DataError,
}
