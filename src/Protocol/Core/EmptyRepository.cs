namespace VEM.Network.Domain;

/// <summary>The answer of endpoints that return only the envelope.</summary>
public class EmptyRepository : IResult;
