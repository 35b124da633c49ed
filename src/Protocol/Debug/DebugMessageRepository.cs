namespace VEM.Network.Domain;

/// <summary>The answer of the many debug calls that only tell what they did. Each call has a record of its own all the same.</summary>
public abstract class DebugMessageRepository : IResult
{
    public DebugMessageEntity result = new();
}

public class DebugMessageEntity
{
    public string msg = "";
}
