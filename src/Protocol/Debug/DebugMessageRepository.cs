namespace VEM.Network.Domain;

/// <summary>The answer of debug calls that only return a message. Each call still has its own record.</summary>
public abstract class DebugMessageRepository : IResult
{
    public DebugMessageEntity result = new();
}

public class DebugMessageEntity
{
    public string msg = "";
}
