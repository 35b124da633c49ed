namespace VEM.Network.Domain;

/// <summary>The answer of endpoints that say nothing beyond the envelope.</summary>
public class EmptyRepository : IResult;
