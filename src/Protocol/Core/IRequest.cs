namespace VEM.Network.Domain;

/// <summary>Marks a request. Its public fields, in their order, are the keys of the JSON object that is sent.</summary>
public interface IRequest;

/// <summary>
/// Marks a request that is answered with a <typeparamref name="TAnswer"/>. One that several endpoints share can have several
/// answers.
/// </summary>
public interface IRequest<TAnswer> : IRequest
    where TAnswer : class, IResult;

/// <summary>Marks an answer.</summary>
public interface IResult;

/// <summary>A request without fields, sent as "{}".</summary>
public class RequestBase : IRequest;
